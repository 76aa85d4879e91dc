import { setAdjustPushToken } from '@/analytics/attribution/adjust';
import { inEveryBuild, onFirstUse } from '@/analytics/guards';
import { handOverToInsider, isInsiderMessage, onBackgroundMessage } from '@/analytics/marketing/service';
import { build } from '@/config/build';
import { connectPush, isIos, showNotification, type PushMessage } from '@/libraries';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { setNotificationToken } from '@/store/slices/notification';
import { store } from '@/store/store';
import { NOTIF_APP_OPEN } from '@/utils/constants';
import { Permission } from '@/utils/permissions';
import { linkOfMessage, linkText, type PushNotificationPayload } from './messageLink';
import { validatePushNotificationOpen } from './notificationHelper';
import { CHANNEL, NotifService } from './NotifService';

const push = onFirstUse(() => connectPush(isIos ? build.FIREBASE_IOS_FILE : build.FIREBASE_ANDROID_FILE));

/** Only stores the link: a screen that can run links takes it from there. */
export const openMessage = inEveryBuild((message: PushNotificationPayload) => {
  const link = linkOfMessage(message);
  if (link) store.dispatch(setDeeplinkUrl(link));
});

const showForegroundMessage = inEveryBuild(({ title, body, data }: PushMessage) => {
  if (isInsiderMessage(data)) return handOverToInsider(data);
  if (!validatePushNotificationOpen({ type: NOTIF_APP_OPEN, deepLink: linkText(data?.deepLink) })) return;
  if (!title || !body) return handOverToInsider(data);
  return showNotification(CHANNEL, '0', { title, message: body, data: data ?? {} });
});

export const handleBackgroundMessages = inEveryBuild(() =>
  push()?.setBackgroundHandler(({ data }) => onBackgroundMessage(data)),
);

export const initLocalNotifications = () => new NotifService(openMessage).stop;

export function initNotificationListeners() {
  const stops = [push()?.onForegroundMessage(showForegroundMessage), push()?.onOpenedMessage(openMessage)];
  return () => stops.forEach(stop => stop?.());
}

export async function initNotificationListenersClose() {
  const message = await push()?.getLaunchMessage();
  if (message) openMessage(message);
}

/** The token is fetched after a refusal too: it works as soon as the user allows notifications in the settings. */
export async function checkNotificatonPermission() {
  if ((await Permission.checkPermission('notification')) !== 'granted') {
    await Permission.requestPermission('notification');
  }
  const token = await push()?.getToken();
  if (!token) return;
  setAdjustPushToken(token);
  store.dispatch(setNotificationToken(token));
}
