import type { PushRecord } from '@/store/slices/notification';
import { store } from '@/store/store';
import { DL_LIVECHAT, NOTIF_APP_OPEN } from '@/utils/constants';
import { getAllUrlParams } from '@/utils/urlParams';

/** Whether a push message may be shown: one about the live chat is not, while the user is in that chat. */
export function validatePushNotificationOpen(push?: PushRecord | null) {
  if (push?.type !== NOTIF_APP_OPEN) return true;
  const isChatLink = getAllUrlParams(push.deepLink || push.url)?.type === DL_LIVECHAT;
  return !(isChatLink && store.getState().livechat.isVisible);
}
