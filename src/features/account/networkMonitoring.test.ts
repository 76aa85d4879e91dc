import { PermissionsAndroid } from 'react-native';
import { networkMeter } from '@/libraries';
import { setNetworkMonitorStatusToLocalStorage } from '@/utils/storage';
import { validateNetworkMonitoring } from './networkMonitoring';

test.each([
  { chosen: 'true', connected: false, restarts: true },
  { chosen: 'true', connected: true, restarts: false },
  { chosen: 'true', connected: true, alsoWhenDisabled: true, restarts: true },
  { chosen: 'false', connected: false, restarts: false },
  { chosen: 'true', connected: false, isPermitted: false, restarts: false },
])('the meter is restarted only where it was chosen, has stopped and need not ask: %j', async given => {
  const { chosen, connected, isPermitted = true } = given;
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isPermitted);
  jest.spyOn(networkMeter, 'isSdkEnabled').mockResolvedValue({ enabled: false, connected });
  const enableSdk = jest.spyOn(networkMeter, 'enableSdk').mockReset().mockResolvedValue({ success: true });
  await setNetworkMonitorStatusToLocalStorage(chosen);
  await validateNetworkMonitoring({ alsoWhenDisabled: given.alsoWhenDisabled });
  expect(enableSdk.mock.calls).toEqual(given.restarts ? [[true]] : []);
});
