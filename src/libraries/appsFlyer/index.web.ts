/*
 * Records AppsFlyer calls in the browser and connects whatever the settings are, even with an
 * empty dev key.
 */
import { recorderOf, serviceCallbacks } from '../reportRecorder';
import type { ConnectAppsFlyer } from './types';

const record = recorderOf('appsFlyer');

export const connectAppsFlyer: ConnectAppsFlyer = () => ({
  start: async () => record('start'),
  onLink(listener) {
    // Stored where other code can call it to imitate an incoming link; a later listener overwrites
    // it.
    serviceCallbacks.onAppsFlyerLink = listener;
  },
  logEvent: (name, values) => record('event', name, values),
  setUserId: id => record('user', id),
  setUninstallToken: async token => record('pushToken', token),
  getDeviceId: async () => 'browser-appsflyer-id',
});
