import { isAndroid, networkMeter } from '@/libraries';
import { getNetworkMonitorStatusFromLocalStorage } from '@/utils/storage';

/** Starts the background measurement anew for a user who has switched it on. */
export async function validateNetworkMonitoring({ alsoWhenDisabled = false } = {}) {
  if (!isAndroid || (await getNetworkMonitorStatusFromLocalStorage()) !== 'true') return;
  const status = await networkMeter.isSdkEnabled();
  if (status.connected && (status.enabled || !alsoWhenDisabled)) return;
  await networkMeter.startSDK();
  await networkMeter.enableSdk(true);
}
