import type StoreService from 'sp-react-native-in-app-updates';
import { createListeners } from '../standIn/listeners';
import type { UpdateCheck } from './types';

const FLEXIBLE = 0;
const IMMEDIATE = 1;

const listeners = createListeners<number>();
let service: StoreService | undefined;
// The package's own check leaves the install status out, so the last one that it announced is kept.
let lastStatus: number | undefined;

/** Android only: the App Store has no updates inside an app. */
function storeService() {
  if (service) return service;
  const sdk: typeof import('sp-react-native-in-app-updates') = require('sp-react-native-in-app-updates');
  service = new sdk.default(false);
  service.addStatusUpdateListener(({ status }) => {
    lastStatus = status;
    listeners.emit(status);
  });
  return service;
}

export async function checkStoreUpdate(versionCode: string): Promise<UpdateCheck> {
  const { shouldUpdate } = await storeService().checkNeedsUpdate({ curVersion: versionCode });
  return { shouldUpdate, other: { status: lastStatus } };
}

export const startStoreUpdate = (isImmediate: boolean): Promise<void> =>
  storeService().startUpdate({ updateType: isImmediate ? IMMEDIATE : FLEXIBLE });

export const installStoreUpdate = (): void => storeService().installUpdate();

export function onInstallStatus(handler: (status: number) => void) {
  storeService();
  return listeners.add(handler);
}
