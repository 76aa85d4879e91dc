import { AppRoutePush } from '@/navigation/reference';
import { openInAppBrowser } from '@/utils/webPages';

/**
 * Opens the address that `selectForumAddress` has answered, and resolves once the user has left the forum. A phone
 * without a browser that opens inside apps gets a page for it.
 */
export const openForum = (address: string): Promise<{ type: string }> =>
  openInAppBrowser(address).catch(
    () => new Promise(resolve => AppRoutePush('KELVOSPACEDETAIL', { onForumClosed: () => resolve({ type: 'close' }) })),
  );
