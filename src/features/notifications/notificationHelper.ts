import type { PushRecord } from '@/store/slices/notification';
import { store } from '@/store/store';
import { DL_LIVECHAT, NOTIF_APP_CLOSE, NOTIF_APP_MINIMIZE, NOTIF_APP_OPEN } from '@/utils/constants';
import { getAllUrlParams } from '@/utils/urlParams';
import {
  defaultRoute,
  notificationRoutes,
  notificationTopUpHandler,
  type NotificationRequest,
} from './notificationRoutes';

type Request = Partial<Omit<NotificationRequest, 'params'>> & { url?: string };

/** Where a notification's link leads, for a caller that navigates by itself. */
export function validateNotification({ url, isInbox = false, state = {}, profile }: Request) {
  const params = getAllUrlParams(url) ?? {};
  if (params.messageId === '55') return notificationTopUpHandler(params, isInbox);
  if (params.messageId === '60') return notificationTopUpHandler('credit', isInbox);
  const build = params.messageId ? undefined : notificationRoutes.get(params.type);
  return build ? build({ params, isInbox, state, profile }) : defaultRoute();
}

export function validatePushNotification(push?: PushRecord | null, profile?: Request['profile']) {
  const url = push?.deepLink || push?.url;
  const hasOpenedApp = push?.type === NOTIF_APP_CLOSE || push?.type === NOTIF_APP_MINIMIZE;
  return push && url && hasOpenedApp ? validateNotification({ url, state: push, profile }) : defaultRoute();
}

/** Whether a push message may be shown: one about the live chat is not, while the user is in that chat. */
export function validatePushNotificationOpen(push?: PushRecord | null) {
  if (push?.type !== NOTIF_APP_OPEN) return true;
  const isChatLink = getAllUrlParams(push.deepLink || push.url)?.type === DL_LIVECHAT;
  return !(isChatLink && store.getState().livechat.isVisible);
}
