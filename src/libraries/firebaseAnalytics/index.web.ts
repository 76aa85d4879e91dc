import { recorderOf } from '../reportRecorder';
import type { ConnectFirebaseAnalytics } from './types';

const record = recorderOf('firebase');

export const connectFirebaseAnalytics: ConnectFirebaseAnalytics = () => ({
  logEvent: (name, params) => record('event', name, params),
  logScreenView: name => record('screen', name),
  logAppOpen: () => record('event', 'app_open', {}),
  logLogin: method => record('event', 'login', { method }),
  logSignUp: method => record('event', 'sign_up', { method }),
  logPurchase: purchase => record('event', 'purchase', purchase),
  setUserId: id => record('user', id),
  setUserProperty: (name, value) => record('userProperty', name, { value }),
  setUserProperties: properties => record('userProperties', undefined, properties),
  clearUser: () => record('clearUser'),
});
