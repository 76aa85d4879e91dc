import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { noteReached, registerFrame } from './frames';
import { createLoadGate, isPageAddress } from './loadGate';
import type { WebViewProps } from './types';

type Page = Window & { eval(script: string): unknown; ReactNativeWebView?: { postMessage(data: string): void } };

const frameStyle = { flex: 1, width: '100%', minHeight: 0, border: 0, background: 'white' };
const fill = { flex: 1, overflow: 'hidden' } as const;

/** The browser shows us only pages of the app's own origin, which the local backend's are. */
function visiblePage(frame: HTMLIFrameElement | null) {
  return frame?.contentDocument ? (frame.contentWindow as Page) : undefined;
}

// As a data address a document gets an origin of its own, and so no way into the app's storage.
const frameAddress = (source: WebViewProps['source']) =>
  'html' in source ? `data:text/html;charset=utf-8,${encodeURIComponent(source.html)}` : source.uri;

/**
 * A frame. It sends no headers, cannot ask before a page's own loads, and misses redirects on the way and every
 * failure. A page hands over an app's address with a plain link or `parent.postMessage({ kelvoOpen: address }, '*')`.
 */
export function WebView({ ref, ...props }: WebViewProps) {
  const { source, injectedJavaScript } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [gate] = useState(createLoadGate);
  const [state, setState] = useState(props.startInLoadingState ? 'loading' : 'shown');
  const address = frameAddress(source);
  const startUrl = 'html' in source ? 'about:blank' : source.uri;
  const askedUrl = useRef<string>(undefined);

  const start = useEffectEvent((url: string) => {
    askedUrl.current = url;
    noteReached(url);
    props.onNavigationStateChange?.({ url, loading: true });
  });

  const navigate = useEffectEvent((url: string) => {
    if (!isPageAddress(url)) noteReached(url);
    if (!gate.admits(url, props)) return false;
    frame.current?.contentWindow?.location.replace(url);
    start(url);
    return true;
  });

  const post = useEffectEvent((data: string) => props.onMessage?.({ nativeEvent: { data } }));

  const fail = useEffectEvent(() => {
    setState('failed');
    props.onError?.({ nativeEvent: { url: startUrl, description: 'net::ERR_FAILED' } });
    props.onLoadEnd?.();
  });

  const finish = useEffectEvent((page?: Page) => {
    const url = page?.location.href ?? askedUrl.current;
    askedUrl.current = undefined;
    // A frame's loads enter the browser's history, where they would swallow the back key.
    history.pushState(null, '');
    setState('shown');
    if (injectedJavaScript) page?.eval(injectedJavaScript);
    if (url) {
      noteReached(url);
      props.onLoad?.({ nativeEvent: { url, loading: false } });
      props.onNavigationStateChange?.({ url, loading: false });
    }
    props.onLoadEnd?.();
  });

  const asked = useEffectEvent(() => ({ source, userAgent: props.userAgent }));

  useEffect(() => {
    const element = frame.current;
    const followAppLink = (event: MouseEvent) => {
      const link = (event.target as Element).closest('a');
      if (!link?.href || isPageAddress(link.href)) return;
      event.preventDefault();
      navigate(link.href);
    };
    const onLoad = () => {
      const page = visiblePage(element);
      if (page) page.ReactNativeWebView = { postMessage: data => post(data) };
      page?.addEventListener('click', followAppLink);
      finish(page);
    };
    const onMessage = ({ source: sender, data }: MessageEvent) => {
      if (sender === element?.contentWindow && typeof data?.kelvoOpen === 'string') navigate(data.kelvoOpen);
    };

    element?.addEventListener('load', onLoad);
    addEventListener('message', onMessage);
    const unregister = registerFrame({
      ...asked(),
      navigate: url => navigate(url),
      post: data => post(data),
      fail: () => fail(),
    });
    start(startUrl);
    return () => {
      element?.removeEventListener('load', onLoad);
      removeEventListener('message', onMessage);
      unregister();
    };
  }, [address, startUrl]);

  useImperativeHandle(ref, () => ({
    stopLoading() {
      gate.stop();
      visiblePage(frame.current)?.stop();
    },
    reload() {
      setState('loading');
      askedUrl.current = visiblePage(frame.current)?.location.href ?? startUrl;
      frame.current?.contentWindow?.location.replace(askedUrl.current === startUrl ? address : askedUrl.current);
    },
    injectJavaScript: script => void visiblePage(frame.current)?.eval(script),
  }));

  return (
    <View style={[fill, props.containerStyle]}>
      <View style={[fill, props.style]}>
        <iframe
          key={address}
          ref={frame}
          title={props.accessibilityLabel ?? 'Web'}
          data-testid={props.testID ?? 'webView'}
          src={isPageAddress(address) ? address : 'about:blank'}
          sandbox="allow-forms allow-modals allow-popups allow-same-origin allow-scripts"
          allowFullScreen={props.allowsFullscreenVideo}
          style={frameStyle}
        />
      </View>
      {state === 'loading' && props.renderLoading?.()}
      {state === 'failed' && props.renderError?.(undefined, -1, 'net::ERR_FAILED')}
    </View>
  );
}
