import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView as PackageWebView } from 'react-native-webview';
import { createLoadGate } from './loadGate';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource } from './types';

// Otherwise the package opens apps' addresses itself, without asking or telling.
const everyOrigin = ['*'];
const fill = { flex: 1 };

export function WebView({ ref, restartsByPress = false, ...props }: WebViewProps) {
  const view = useRef<PackageWebView>(null);
  const [gate] = useState(createLoadGate);
  const [restarts, setRestarts] = useState(0);
  const [hasEnded, setEnded] = useState(false);

  // The phone takes a page's memory for other apps, and it stays white. One that ends again may be ending itself.
  function onProcessEnded() {
    if (restartsByPress || restarts > 0) setEnded(true);
    else setRestarts(1);
  }

  function reload() {
    if (!hasEnded) return view.current?.reload();
    setEnded(false);
    setRestarts(restarts + 1);
  }

  useImperativeHandle(ref, () => ({
    stopLoading() {
      gate.stop();
      view.current?.stopLoading();
    },
    reload,
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));

  if (hasEnded) return <View style={fill}>{props.renderError?.(undefined, -1, 'process ended')}</View>;
  return (
    <PackageWebView
      {...props}
      key={restarts}
      ref={view}
      originWhitelist={everyOrigin}
      // Android would ask nobody once the app itself may know the place. The camera is `scripts/lib/webViewCamera`'s.
      geolocationEnabled={false}
      onShouldStartLoadWithRequest={({ url }) => gate.admits(url, props)}
      onContentProcessDidTerminate={onProcessEnded}
      onRenderProcessGone={onProcessEnded}
    />
  );
}
