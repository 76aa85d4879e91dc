/*
 * Makes up the connection from `setting` and the browser's own online state, and tells the
 * listeners when either may have changed. `current` works it out anew each time, so nothing has to
 * be kept in step.
 */
import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

type Setting = { type?: string; isInternetReachable?: boolean } & Phone.Connection['details'];

// The local backend reads the same parameter, as the SIM that its network sees.
const byHand: Setting = new URLSearchParams(location.search).has('sim')
  ? { type: 'cellular', cellularGeneration: '4g', carrier: 'Kelvo' }
  : {};

let setting = standInSetting<Setting>('connection') ?? byHand;
const listeners = createListeners<Phone.Connection>();

function current(): Phone.Connection {
  const { type = 'wifi', isInternetReachable = true, ...details } = setting;
  // Either side can cut the connection: a "cellular" setting in an offline browser gives "none",
  // with the details left out.
  return navigator.onLine && type !== 'none'
    ? { type, isConnected: true, isInternetReachable, details }
    : { type: 'none', isConnected: false, isInternetReachable: false, details: {} };
}

const announce = () => listeners.emit(current());

addEventListener('online', announce);
addEventListener('offline', announce);

offerControls('connection', {
  set(change: Setting) {
    // Merged, so a carrier set earlier is still there when the type goes from "none" back to
    // "cellular".
    setting = { ...setting, ...change };
    announce();
  },
});

export const getConnection: typeof Phone.getConnection = async () => current();

export const onConnectionChange: typeof Phone.onConnectionChange = handler => {
  const { remove } = listeners.add(handler);
  handler(current());
  return remove;
};
