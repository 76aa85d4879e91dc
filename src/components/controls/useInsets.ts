import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';
import { isIos } from '@/libraries/platform';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** Holds the screens. On Android it keeps the system's bars clear for them, on iOS they draw under those themselves. */
export const ScreenArea = isIos ? View : SafeAreaView;

/** Whether a place reaches under the system's bars: on Android only an overlay does, on iOS all but a framed content. */
export const UnderBarsContext = createContext(isIos);

/** What the system's bars cover of the window, for whoever lays out an `Overlay` from outside. */
export const useWindowInsets = () => useContext(SafeAreaInsetsContext) ?? none;

/** What the system's bars cover of the screen or the overlay in which this is called. */
export function useInsets() {
  const insets = useWindowInsets();
  return useContext(UnderBarsContext) ? insets : none;
}
