import * as SplashScreen from 'expo-splash-screen';

/** Without it the phone takes its launch screen away at the first frame. */
export function keepLaunchScreen() {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export const hideLaunchScreen = (): void => SplashScreen.hide();
