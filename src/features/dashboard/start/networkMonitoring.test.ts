import { NativeModules } from 'react-native';
import { setNetworkMonitorStatusToLocalStorage } from '@/utils/storage';
import { validateNetworkMonitoring } from './networkMonitoring';

test.each([
  { chosen: 'true', status: { enabled: true }, restarts: true },
  { chosen: 'true', status: { connected: true }, restarts: false },
  { chosen: 'true', status: { connected: true }, alsoWhenDisabled: true, restarts: true },
  { chosen: 'true', status: undefined, restarts: false },
  { chosen: 'false', status: {}, restarts: false },
])('the meter is restarted only where it was chosen and has stopped: %j', async ({ chosen, status, ...given }) => {
  const calls: unknown[] = [];
  NativeModules.RNNativeVeverEreLibrary = {
    isSdkEnabled: async () => status,
    startSDK: async () => calls.push('start'),
    enableSdk: async (isOn: boolean) => calls.push(isOn),
  };
  await setNetworkMonitorStatusToLocalStorage(chosen);
  await validateNetworkMonitoring({ alsoWhenDisabled: given.alsoWhenDisabled });
  expect(calls).toEqual(given.restarts ? ['start', true] : []);
});
