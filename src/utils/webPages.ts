import { closeBrowser, isBrowserAvailable, openBrowser, type BrowserLook } from '@/libraries/inAppBrowser';
import { openLink } from '@/libraries/links';
import { allowRotation, lockToPortrait } from '@/libraries/orientation';
import { isWebAddress } from './addresses';
import { isTablet } from './device';
import { handleAsync } from './values';

export type BrowserOptions = BrowserLook & { isShouldEnableRotate?: boolean };

const DEFAULT_PRESENTATION: BrowserOptions = {
  preferredBarTintColor: '#FFFFFF',
  preferredControlTintColor: 'black',
  showTitle: true,
  toolbarColor: '#FFFFFF',
  enableUrlBarHiding: true,
  secondaryToolbarColor: 'black',
  isShouldEnableRotate: false,
};

export async function closeInAppBrowser() {
  try {
    await closeBrowser();
  } catch (error) {
    console.log('[closeInAppBrowser] error', error);
  }
}

/** Resolves when the page is left; rejects without a reason when the device has no in-app browser. */
export async function openInAppBrowser(address: string, options = DEFAULT_PRESENTATION) {
  const rotates = options.isShouldEnableRotate && !isTablet();
  await closeInAppBrowser();
  const [isAvailable] = await handleAsync(isBrowserAvailable());
  if (!isAvailable) return Promise.reject();
  try {
    // A page that cannot rotate is still worth opening.
    if (rotates) await handleAsync(allowRotation());
    return await openBrowser(address, options);
  } catch (error) {
    console.log('openInAppBrowser_err', error);
    throw error;
  } finally {
    if (rotates) await handleAsync(lockToPortrait());
  }
}

/** For an address that a content editor typed. Opens nothing but http and https. */
export async function safeOpenBrowser(text?: string | null, options?: BrowserOptions) {
  const typed = (text ?? '').replace(/[“”]/g, '').trim();
  const address = /^https?:\/\//i.test(typed) ? typed : `https://${typed}`;
  if (!isWebAddress(address)) return;
  try {
    await openInAppBrowser(address, options);
  } catch (error) {
    console.log('Unable to open in app browser with: ', error);
    await handleAsync(openLink(address));
  }
}
