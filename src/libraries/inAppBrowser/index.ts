import * as WebBrowser from 'expo-web-browser';
import { onAppStateChange } from '../appState';
import { isAndroid } from '../platform';

export interface BrowserLook {
  preferredBarTintColor?: string;
  preferredControlTintColor?: string;
  toolbarColor?: string;
  secondaryToolbarColor?: string;
  showTitle?: boolean;
  enableUrlBarHiding?: boolean;
}

let openPages = 0;

export async function isBrowserAvailable() {
  if (!isAndroid) return true;
  const { browserPackages, servicePackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  return browserPackages.length + servicePackages.length > 0;
}

/** Resolves when the page is left. */
export async function openBrowser(address: string, look: BrowserLook): Promise<{ type: string }> {
  let subscription: { remove(): void } | undefined;
  const returned = new Promise<void>(resolve => {
    subscription = onAppStateChange(state => state === 'active' && resolve());
  });
  openPages += 1;
  try {
    const result = await WebBrowser.openBrowserAsync(address, {
      toolbarColor: isAndroid ? look.toolbarColor : look.preferredBarTintColor,
      controlsColor: look.preferredControlTintColor,
      secondaryToolbarColor: look.secondaryToolbarColor,
      showTitle: look.showTitle,
      enableBarCollapsing: look.enableUrlBarHiding,
      // In the app's own task, a link back into the app takes the page away.
      createTask: false,
    });
    if (result.type !== WebBrowser.WebBrowserResultType.OPENED) return result;
    // Android answers as soon as the page is up.
    await returned;
    return { type: 'cancel' };
  } finally {
    openPages -= 1;
    subscription?.remove();
  }
}

export async function closeBrowser() {
  if (openPages > 0) await WebBrowser.dismissBrowser();
}

/** Shows a login page until it leads to `returnAddress`. Resolves with where it ended, or with nothing when it is left. */
export async function openAuthSession(address: string, returnAddress: string, toolbarColor: string) {
  // Android has no such call, and there a session has ended by the time the app is in front again.
  if (!isAndroid) WebBrowser.dismissAuthSession();
  const result = await WebBrowser.openAuthSessionAsync(address, returnAddress, {
    preferEphemeralSession: false,
    showTitle: true,
    enableBarCollapsing: true,
    toolbarColor,
    createTask: false,
  });
  return result.type === 'success' ? result.url : undefined;
}
