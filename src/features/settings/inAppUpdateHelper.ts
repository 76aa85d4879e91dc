import { CONST } from '@/config/CONST';
import { checkStoreUpdate, installStoreUpdate, isAndroid, isIos, openLink, startStoreUpdate } from '@/libraries';
import { handleAsync } from '@/utils/values';

export const checkUpdateStatus = () => checkStoreUpdate(CONST.appVersionCode).catch(() => false as const);

/** Whether an update was started. */
export async function checkNeedsUpdate(immediate: boolean) {
  if (isIos) return false;
  try {
    const { shouldUpdate } = await checkStoreUpdate(CONST.appVersionCode);
    if (shouldUpdate) await startStoreUpdate(immediate);
    return shouldUpdate;
  } catch {
    return false;
  }
}

export async function updateApp(immediate = false) {
  if (!(await checkNeedsUpdate(immediate))) void handleAsync(openLink(CONST.url.store));
}

export function installUpdate() {
  if (isAndroid) installStoreUpdate();
}
