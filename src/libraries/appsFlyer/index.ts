/*
 * Connects the app to the native AppsFlyer SDK, or gives undefined without a dev key. Deep links
 * reach a single listener as plain URLs, while events and ids are passed on directly.
 */
import { isIos } from '../platform';
import type { ConnectAppsFlyer } from './types';

async function applePushToken(): Promise<string> {
  const notifications: typeof import('expo-notifications') = require('expo-notifications');
  return (await notifications.getDevicePushTokenAsync()).data;
}

export const connectAppsFlyer: ConnectAppsFlyer = settings => {
  if (!settings.devKey) return undefined;
  const { default: sdk }: typeof import('react-native-appsflyer') = require('react-native-appsflyer');
  let stopListening: (() => void) | undefined;

  return {
    start: () => sdk.initSdk({ ...settings, onDeepLinkListener: true }),
    onLink(listener) {
      // A new listener replaces the former one, so a link is not delivered to both.
      stopListening?.();
      stopListening = sdk.onDeepLink(result => {
        const url = result?.data?.url;
        if (url && typeof url === 'string') listener(url);
      });
    },
    logEvent: (name, values) => sdk.logEvent(name, values),
    setUserId: id => sdk.setCustomerUserId(id),
    async setUninstallToken(pushToken) {
      // On iOS the token passed in is ignored and the device's own push token is fetched instead;
      // if that fails, the returned promise rejects.
      sdk.updateServerUninstallToken(isIos ? await applePushToken() : pushToken);
    },
    // An error becomes undefined, so callers need no catch for it.
    getDeviceId: () => new Promise(resolve => sdk.getAppsFlyerUID((error, id) => resolve(error ? undefined : id))),
  };
};
