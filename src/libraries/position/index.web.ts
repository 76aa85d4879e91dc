import { isAndroid } from '../platform';
import { offerControls, standInSetting } from '../standIn';
import { PositionError } from './failures';
import type * as Phone from './index';

const centralJakarta = {
  latitude: -6.1754,
  longitude: 106.8272,
  mocked: false,
  isEnabled: true,
  acceptsPrompt: true,
  failure: null as 'unavailable' | 'timeout' | null,
};
type Setting = Partial<typeof centralJakarta>;

const device = { ...centralJakarta, ...standInSetting<Setting>('position') };

offerControls('position', { set: (change: Setting) => Object.assign(device, change) });

export const askToEnableLocation: typeof Phone.askToEnableLocation = async () => {
  if (!device.isEnabled && !device.acceptsPrompt) throw new PositionError('switchedOff');
  device.isEnabled = true;
};

export const getPosition: typeof Phone.getPosition = async ({ showLocationDialog }) => {
  if (isAndroid && showLocationDialog) await askToEnableLocation();
  const { latitude, longitude, mocked, isEnabled, failure } = device;
  if (!isEnabled) throw new PositionError('switchedOff');
  if (failure) throw new PositionError(failure);
  return { coords: { latitude, longitude }, ...(isAndroid && { mocked }) };
};
