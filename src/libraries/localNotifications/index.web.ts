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
    const [id, notification] = [...shown].at(-1) ?? [];
    if (id !== undefined && notification && shown.delete(id)) taps.emit(notification);
  },
});

export const createChannel: typeof Phone.createChannel = async id => void channels.add(id);

export const clearBadge: typeof Phone.clearBadge = async () => {
  badge = 0;
};

export const showNotification: typeof Phone.showNotification = async (channelId, id, notification) => {
  if (channels.has(channelId)) shown.set(id, notification);
};

export const onNotificationTap: typeof Phone.onNotificationTap = handler => taps.add(handler).remove;
