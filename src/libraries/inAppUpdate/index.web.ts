import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

const store = { ...standInSetting<{ hasUpdate?: boolean; status?: number; fails?: boolean }>('inAppUpdate') };
const listeners = createListeners<number>();
const calls: ('immediate' | 'flexible' | 'install')[] = [];

offerControls('inAppUpdate', {
  calls: () => calls,
  announce(status: number) {
    store.status = status;
    listeners.emit(status);
  },
});

export const checkStoreUpdate: typeof Phone.checkStoreUpdate = async () => {
  if (store.fails) throw new Error('The store does not answer');
  return { shouldUpdate: store.hasUpdate ?? false, other: { status: store.status } };
};

export const startStoreUpdate: typeof Phone.startStoreUpdate = async isImmediate => {
  calls.push(isImmediate ? 'immediate' : 'flexible');
};

export const installStoreUpdate: typeof Phone.installStoreUpdate = () => void calls.push('install');

export const onInstallStatus: typeof Phone.onInstallStatus = listeners.add;
