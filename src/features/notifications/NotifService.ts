import {
  cancelAllNotifications,
  cancelNotification,
  clearBadge,
  createChannel,
  endRegistration,
  getDeliveredNotifications,
  getScheduledNotifications,
  onNotificationTap,
  showNotification,
  takeLaunchNotification,
  type LocalNotification,
} from '@/libraries';
import { quietly } from '@/analytics/guards';
import { Permission } from '@/utils/permissions';

export const CHANNEL = 'kelvo';

const SCHEDULED_AFTER = 30_000;

/** The notifications that the app itself posts. Made once at the start, which also clears the icon's badge. */
export class NotifService {
  lastId = 0;
  lastChannelCounter = 0;
  readonly stop: () => void;

  constructor(onNotification: (notification: LocalNotification) => void) {
    this.createDefaultChannels();
    void quietly(clearBadge);
    this.stop = onNotificationTap(onNotification);
  }

  createDefaultChannels() {
    void quietly(() => createChannel(CHANNEL, 'Kelvo'));
  }

  createOrUpdateChannel() {
    this.lastChannelCounter += 1;
    return createChannel('custom-channel-id', `Custom channel - Counter: ${this.lastChannelCounter}`, {
      description: `A custom channel to categorise your custom notifications. Updated at: ${Date.now()}`,
      enableVibrate: true,
    });
  }

  localNotif = (soundName?: string) => this.post('Local Notification', soundName);

  scheduleNotif = (soundName?: string) => this.post('Scheduled Notification', soundName, SCHEDULED_AFTER);

  private post(title: string, soundName?: string, delay?: number) {
    this.lastId += 1;
    const channel = soundName ? 'sound-channel-id' : 'default-channel-id';
    const content = {
      title,
      message: 'My Notification Message',
      data: { screen: 'home' },
      sound: soundName ?? false,
      vibrate: [0, 300],
    };
    return showNotification(channel, String(this.lastId), content, delay);
  }

  popInitialNotification = () => console.log('[NotifService] started by a tap:', Boolean(takeLaunchNotification()));

  checkPermission = () => Permission.checkPermission('notification');
  requestPermissions = () => Permission.requestPermission('notification');
  abandonPermissions = () => endRegistration();
  cancelNotif = () => cancelNotification(String(this.lastId));
  cancelAll = () => cancelAllNotifications();
  getScheduledLocalNotifications = () => getScheduledNotifications();
  getDeliveredNotifications = () => getDeliveredNotifications();
}
