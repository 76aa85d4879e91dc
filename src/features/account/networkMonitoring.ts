import { checkAndroidPermission, isAndroid, networkMeter } from '@/libraries';
import { getNetworkMonitorStatusFromLocalStorage } from '@/utils/storage';

export async function hasMeterPermissions() {
  const granted = await Promise.all([
    checkAndroidPermission('READ_PHONE_STATE'),
    checkAndroidPermission('ACCESS_FINE_LOCATION'),
  ]);
  return granted.every(Boolean);
}

/** Starts the background measurement anew for a user who has switched it on. */
export async function validateNetworkMonitoring({ alsoWhenDisabled = false } = {}) {
  if (!isAndroid || (await getNetworkMonitorStatusFromLocalStorage()) !== 'true') return;
  const status = await networkMeter.isSdkEnabled();
  if (status.connected && (status.enabled || !alsoWhenDisabled)) return;
  // The meter would ask for them, which only a speed test may.
  if (!(await hasMeterPermissions())) return;
  await networkMeter.startSDK();
  await networkMeter.enableSdk(true);
}
