import { openLink } from '../links';
import { isAndroid } from '../platform';
import type { WebViewProps } from './types';

type Listeners = Pick<WebViewProps, 'onShouldStartLoadWithRequest' | 'onNavigationStateChange'>;

export const isPageAddress = (url: string) => /^(https?|about|data|blob):/i.test(url);

// These name the phone's own files or code, never another app.
const isLocalAddress = (url: string) => /^(file|content|javascript):/i.test(url);

/**
 * Decides whether an address loads. An app's address cannot, so no load would ever report it: it is reported here,
 * and goes to its app unless the listener stops it, as a sign-in does with its callback.
 */
export function createLoadGate() {
  let isStopped = false;
  return {
    stop() {
      isStopped = true;
    },
    admits(url: string, { onShouldStartLoadWithRequest, onNavigationStateChange }: Listeners) {
      if (isLocalAddress(url) || onShouldStartLoadWithRequest?.({ url }) === false) return false;
      if (isPageAddress(url)) {
        // Android reports an address only once its page shows, and never one that redirects at once.
        if (isAndroid) onNavigationStateChange?.({ url, loading: true, isRequest: true });
        return true;
      }

      isStopped = false;
      onNavigationStateChange?.({ url, loading: true });
      // Without the app the page simply stays.
      if (!isStopped) openLink(url).catch(() => {});
      return false;
    },
  };
}
