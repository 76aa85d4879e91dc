import { networkMeter } from '@/libraries';
import { setNetworkMonitorStatusToLocalStorage } from '@/utils/storage';
import { validateNetworkMonitoring } from './networkMonitoring';

test.each([
  { chosen: 'true', connected: false, restarts: true },
  { chosen: 'true', connected: true, restarts: false },
  { chosen: 'true', connected: true, alsoWhenDisabled: true, restarts: true },
  { chosen: 'false', connected: false, restarts: false },
])('the meter is restarted only where it was chosen and has stopped: %j', async ({ chosen, connected, ...given }) => {
  jest.spyOn(networkMeter, 'isSdkEnabled').mockResolvedValue({ enabled: false, connected });
  const enableSdk = jest.spyOn(networkMeter, 'enableSdk').mockReset().mockResolvedValue({ success: true });
  await setNetworkMonitorStatusToLocalStorage(chosen);
  await validateNetworkMonitoring({ alsoWhenDisabled: given.alsoWhenDisabled });
  expect(enableSdk.mock.calls).toEqual(given.restarts ? [[true]] : []);
});
