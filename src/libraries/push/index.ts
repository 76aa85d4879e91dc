import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { ConnectPush, PushMessage } from './types';

const flatten = ({ data, notification }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data,
});

// Not expo-notifications: on iOS it has only Apple's token, and on Android it loses an opened message's texts.
export const connectPush: ConnectPush = serviceFile => {
  if (!serviceFile) return undefined;
  const sdk: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const messaging = sdk.getMessaging();

  return {
    async getToken() {
      if (!sdk.isDeviceRegisteredForRemoteMessages(messaging)) await sdk.registerDeviceForRemoteMessages(messaging);
      return sdk.getToken(messaging);
    },
    async getLaunchMessage() {
      const message = await sdk.getInitialNotification(messaging);
      return message ? flatten(message) : null;
    },
    onForegroundMessage: handler => sdk.onMessage(messaging, message => handler(flatten(message))),
    onOpenedMessage: handler => sdk.onNotificationOpenedApp(messaging, message => handler(flatten(message))),
    setBackgroundHandler: handler =>
      sdk.setBackgroundMessageHandler(messaging, async message => handler(flatten(message))),
  };
};
