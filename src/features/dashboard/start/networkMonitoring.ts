import { isAndroid, networkMeter } from '@/libraries';
import { getNetworkMonitorStatusFromLocalStorage } from '@/utils/storage';

/** Starts the background measurement anew for a user who has switched it on. */
export async function validateNetworkMonitoring({ alsoWhenDisabled = false } = {}) {
  if (!isAndroid || (await getNetworkMonitorStatusFromLocalStorage()) !== 'true') return;
  const meter = networkMeter();
  const status = await meter?.isSdkEnabled();
  if (!meter || !status) return;
  if (status.connected && (status.enabled || !alsoWhenDisabled)) return;
  await meter.startSDK();
  await meter.enableSdk(true);
}
