// Setup: { launchScreen: { splashTime: 0 } }
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';
import { SPLASH_TIME } from './splashTime';

/**
 * Nothing is drawn here; the flag only records whether the launch screen would be up.
 */
let isUp = false;

offerControls('launchScreen', { isUp: () => isUp });

export const keepLaunchScreen: typeof Phone.keepLaunchScreen = () => {
  isUp = true;
};

/**
 * A time of 0 from the setting counts; only a missing one falls back to `SPLASH_TIME`.
 */
export const splashTime: typeof Phone.splashTime = () =>
  standInSetting<{ splashTime?: number }>('launchScreen')?.splashTime ?? SPLASH_TIME;

export const hideLaunchScreen: typeof Phone.hideLaunchScreen = () => {
  isUp = false;
};
