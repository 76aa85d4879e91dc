import { offerControls } from '../standIn';
import type * as Phone from './index';

const opened: ('app' | 'network')[] = [];

offerControls('systemSettings', { opened: () => opened });

export const openAppSettings: typeof Phone.openAppSettings = async () => {
  opened.push('app');
};

export const openNetworkSettings: typeof Phone.openNetworkSettings = async () => {
  opened.push('network');
};
