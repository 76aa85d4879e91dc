import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type { ConnectPush, PushMessage } from './types';

/** A `token` of null makes the service fail to give one. */
const { token = 'browser-push-token', launchMessage = null } =
  standInSetting<{ token?: string | null; launchMessage?: PushMessage }>('push') ?? {};

const foreground = createListeners<PushMessage>();
const background = createListeners<PushMessage>();
const opened = createListeners<PushMessage>();

offerControls('push', { receive: foreground.emit, receiveInBackground: background.emit, open: opened.emit });

export const connectPush: ConnectPush = () => ({
  async getToken() {
    if (token === null) throw new Error('The push service is out of reach');
    return token;
  },
  getLaunchMessage: async () => launchMessage,
  onForegroundMessage: handler => foreground.add(handler).remove,
  onOpenedMessage: handler => opened.add(handler).remove,
  setBackgroundHandler: background.add,
});
