import type { Ref } from 'react';
import type { WebViewProps as PackageProps } from 'react-native-webview';

export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  loading: boolean;
  /** Only asked for so far: a redirect may never show a page. */
  isRequest?: boolean;
}

export interface WebViewHandle {
  /** Called from `onNavigationStateChange`, it also keeps an app's address from being opened. */
  stopLoading(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}

interface OwnProps {
  ref?: Ref<WebViewHandle>;
  /** A browser's frame cannot send the headers. */
  source: WebViewSource;
  /** A browser's frame cannot ask before a page's own loads: only before those that are handed over to it. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Also hears of apps' addresses ("kelvo://…"). A browser's frame sees only the pages of its own origin. */
  onNavigationStateChange?: (state: WebViewNavigation) => void;
  onLoad?: (event: { nativeEvent: WebViewNavigation }) => void;
  onLoadEnd?: () => void;
  /** A browser's frame never learns of a failure. */
  onError?: (event: { nativeEvent: { url: string; description: string } }) => void;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /** For a page that must not begin again by itself after the phone has ended it, such as a payment. */
  restartsByPress?: boolean;
}

/** A browser keeps these of the phone's other settings: styles, loading view, `injectedJavaScript` and full screen. */
export type WebViewProps = OwnProps & Omit<PackageProps, keyof OwnProps | 'originWhitelist' | 'geolocationEnabled'>;
