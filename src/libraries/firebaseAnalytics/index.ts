import type { ConnectFirebaseAnalytics } from './types';

export const connectFirebaseAnalytics: ConnectFirebaseAnalytics = serviceFile => {
  if (!serviceFile) return undefined;
  const sdk: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  const analytics = sdk.getAnalytics();

  return {
    // The package's function of this name drops the promise, so nobody could catch its failure.
    logEvent: (name, params) => analytics.logEvent(name, params),
    logScreenView: name => sdk.logScreenView(analytics, { screen_name: name, screen_class: name }),
    logAppOpen: () => sdk.logAppOpen(analytics),
    logLogin: method => sdk.logLogin(analytics, { method }),
    logSignUp: method => sdk.logSignUp(analytics, { method }),
    logPurchase: purchase => sdk.logPurchase(analytics, purchase),
    setUserId: id => sdk.setUserId(analytics, id),
    setUserProperty: (name, value) => sdk.setUserProperty(analytics, name, value),
    setUserProperties: properties => sdk.setUserProperties(analytics, properties),
    clearUser: names =>
      Promise.all([sdk.setUserId(analytics, null), ...names.map(name => sdk.setUserProperty(analytics, name, null))]),
  };
};
