/*
 * Turns a notification's link into a route answer by reading its query parameters and running a
 * builder from the route map. The push variant first checks how the app was opened, then hands
 * over to the general one.
 */
import type { PushRecord } from '@/store/slices/notification';
import { getAllUrlParams } from '@/utils/urlParams';
import { NOTIF_APP_CLOSE, NOTIF_APP_MINIMIZE } from '../constants';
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
  // Any other message id blocks the lookup by type: messageId=7&type=reward still gives the
  // default route.
  const build = params.messageId ? undefined : notificationRoutes.get(params.type);
  return build ? build({ params, isInbox, state, profile }) : defaultRoute();
}

export function validatePushNotification(push?: PushRecord | null, profile?: Request['profile']) {
  const url = push?.deepLink || push?.url;
  const hasOpenedApp = push?.type === NOTIF_APP_CLOSE || push?.type === NOTIF_APP_MINIMIZE;
  // The push record itself serves as `state`, and `isInbox` keeps its default of false.
  return push && url && hasOpenedApp ? validateNotification({ url, state: push, profile }) : defaultRoute();
}
