import { useImperativeHandle, useRef, useState } from 'react';
import { WebView as PackageWebView } from 'react-native-webview';
import { createLoadGate } from './loadGate';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource } from './types';

// Otherwise the package opens apps' addresses itself, without asking or telling.
const everyOrigin = ['*'];

export function WebView({ ref, onProcessEnded, ...props }: WebViewProps) {
  const view = useRef<PackageWebView>(null);
  const [gate] = useState(createLoadGate);

  useImperativeHandle(ref, () => ({
    stopLoading() {
      gate.stop();
      view.current?.stopLoading();
    },
    reload: () => view.current?.reload(),
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));

  return (
    <PackageWebView
      {...props}
      ref={view}
      originWhitelist={everyOrigin}
      onShouldStartLoadWithRequest={({ url }) => gate.admits(url, props)}
      onContentProcessDidTerminate={() => onProcessEnded?.()}
      onRenderProcessGone={() => onProcessEnded?.()}
    />
  );
}
