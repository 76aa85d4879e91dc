import { CONST } from '@/config/CONST';
import { checkStoreUpdate, installStoreUpdate, startStoreUpdate } from '@/libraries/inAppUpdate';
import { openLink } from '@/libraries/links';
import { isAndroid, isIos } from '@/libraries/platform';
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
