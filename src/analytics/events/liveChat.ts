/*
 * Reports live chat opened from the FAQ or a push notification.
 */
import { event } from './rows';

export const analyticLiveChat = {
  onPressFAQChat: event('open_liveChat_FAQ', 'Live Chat'),
  onLoadChatbyNotif: event('open_liveChat_pushNotif', 'Live Chat'),
};
