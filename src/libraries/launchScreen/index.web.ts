import { offerControls } from '../standIn';
import type * as Phone from './index';

let isUp = false;

offerControls('launchScreen', { isUp: () => isUp });

export const keepLaunchScreen: typeof Phone.keepLaunchScreen = () => {
  isUp = true;
};

export const hideLaunchScreen: typeof Phone.hideLaunchScreen = () => {
  isUp = false;
};
