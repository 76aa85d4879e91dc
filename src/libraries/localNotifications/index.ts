import * as Notifications from 'expo-notifications';
import { isAndroid } from '../platform';

export interface LocalNotification {
  title?: string;
  message?: string;
  data?: Record<string, unknown>;
}

interface PostedNotification extends LocalNotification {
  sound?: string | boolean;
  vibrate?: number[];
}

// This package also sees push messages, which are the push service's to handle.
const isLocal = ({ request: { trigger } }: Notifications.Notification) =>
  !(trigger && 'type' in trigger && trigger.type === 'push');

export async function createChannel(
  id: string,
  name: string,
  look: { description?: string; enableVibrate?: true } = {},
) {
  if (!isAndroid) return;
  const importance = Notifications.AndroidImportance.HIGH;
  await Notifications.setNotificationChannelAsync(id, { name, description: name, importance, ...look });
}

export async function clearBadge() {
  if ((await Notifications.getBadgeCountAsync()) > 0) await Notifications.setBadgeCountAsync(0);
}

/** Shows at once or after `delay` milliseconds, also over the app, in place of an earlier one with the same id. */
export async function showNotification(
  channelId: string,
  id: string,
  { title, message, data, sound = true, vibrate }: PostedNotification,
  delay?: number,
) {
  Notifications.setNotificationHandler({
    async handleNotification(notification) {
      const shows = isLocal(notification);
      return { shouldShowBanner: shows, shouldShowList: shows, shouldPlaySound: shows, shouldSetBadge: false };
    },
  });
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body: message, data, sound, vibrate },
    trigger: delay
      ? { type: Notifications.SchedulableTriggerInputTypes.TIME_INTERVAL, seconds: delay / 1000, channelId }
      : isAndroid
        ? { channelId }
        : null,
  });
}

/** Takes it away, whether it has been shown or is still to come. */
export async function cancelNotification(id: string) {
  await Notifications.cancelScheduledNotificationAsync(id);
  await Notifications.dismissNotificationAsync(id);
}

export async function cancelAllNotifications() {
  await Notifications.cancelAllScheduledNotificationsAsync();
  await Notifications.dismissAllNotificationsAsync();
}

const idOf = ({ identifier }: { identifier: string }) => identifier;

export const getScheduledNotifications = async () =>
  (await Notifications.getAllScheduledNotificationsAsync()).map(idOf);

export const getDeliveredNotifications = async () =>
  (await Notifications.getPresentedNotificationsAsync()).map(({ request }) => idOf(request));

/** The tapped notification, once. */
function take(response: Notifications.NotificationResponse | null): LocalNotification | undefined {
  if (!response || !isLocal(response.notification)) return;
  Notifications.clearLastNotificationResponse();
  const { title, body, data } = response.notification.request.content;
  return { title: title ?? undefined, message: body ?? undefined, data };
}

/** The one that started the app, unless a handler of taps has had it. */
export const takeLaunchNotification = () => take(Notifications.getLastNotificationResponse());

/** The handler also hears the tap that started the app. Answers the function that ends the subscription. */
export function onNotificationTap(handler: (notification: LocalNotification) => void): () => void {
  function report(response: Notifications.NotificationResponse | null) {
    const notification = take(response);
    if (notification) handler(notification);
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(report);
  report(Notifications.getLastNotificationResponse());
  return () => subscription.remove();
}

export const endRegistration = () => Notifications.unregisterForNotificationsAsync();
