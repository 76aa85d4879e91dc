/*
 * Keeps notifications in memory in place of the phone's notification system. One without delay
 * goes straight to `shown`; a delayed one waits in `scheduled` with its timer. `tapNewest` removes
 * the last one shown and emits it to the tap listeners. Reloading the page empties it all.
 */
import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

let badge = standInSetting<{ badge?: number }>('localNotifications')?.badge ?? 0;
const channels = new Set<string>();
const shown = new Map<string, Phone.LocalNotification>();
const taps = createListeners<Phone.LocalNotification>();

offerControls('localNotifications', {
  badge: () => badge,
  shown: () => [...shown.values()],
  tapNewest() {
    // A map keeps the order in which its ids came in, so the last entry is taken. With nothing
    // shown, both names are undefined and no tap is reported.
    const [id, notification] = [...shown].at(-1) ?? [];
    if (id !== undefined && notification && shown.delete(id)) taps.emit(notification);
  },
});

export const createChannel: typeof Phone.createChannel = async id => void channels.add(id);

export const clearBadge: typeof Phone.clearBadge = async () => {
  badge = 0;
};

const scheduled = new Map<string, ReturnType<typeof setTimeout>>();

export const showNotification: typeof Phone.showNotification = async (channelId, id, notification, delay = 0) => {
  // Dropped without an error, so `createChannel` must have run first for this channel.
  if (!channels.has(channelId)) return;
  if (delay === 0) return void shown.set(id, notification);
  // Leaves `scheduled` on arrival, so that it no longer counts as still to come.
  const arrive = () => scheduled.delete(id) && shown.set(id, notification);
  scheduled.set(id, setTimeout(arrive, delay));
};

export const cancelNotification: typeof Phone.cancelNotification = async id => {
  // An unknown id does no harm: clearing an undefined timer and deleting an absent key do nothing.
  clearTimeout(scheduled.get(id));
  scheduled.delete(id);
  shown.delete(id);
};

export const cancelAllNotifications: typeof Phone.cancelAllNotifications = async () => {
  // The ids are copied into an array first, because each cancellation changes the maps they come
  // from.
  await Promise.all([...scheduled.keys(), ...shown.keys()].map(cancelNotification));
};

export const getScheduledNotifications: typeof Phone.getScheduledNotifications = async () => [...scheduled.keys()];

export const getDeliveredNotifications: typeof Phone.getDeliveredNotifications = async () => [...shown.keys()];

export const onNotificationTap: typeof Phone.onNotificationTap = handler => taps.add(handler).remove;

/**
 * Notifications do not outlive the page here, so none can have started it.
 */
export const takeLaunchNotification: typeof Phone.takeLaunchNotification = () => undefined;

export const endRegistration: typeof Phone.endRegistration = async () => {};
