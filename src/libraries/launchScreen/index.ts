import * as SplashScreen from 'expo-splash-screen';
import { SPLASH_TIME } from './splashTime';

/** Without it the phone takes its launch screen away at the first frame. */
export function keepLaunchScreen() {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

/** How long the app's own splash shows before the start goes on. */
export const splashTime = (): number => SPLASH_TIME;

export const hideLaunchScreen = (): void => SplashScreen.hide();
