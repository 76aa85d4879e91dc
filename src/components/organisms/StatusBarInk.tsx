import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useContext } from 'react';
import { processColor } from 'react-native';

type Props = { color: string };

export function isLight(color: string) {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const [red, green, blue] = [16, 8, 0].map(shift => (argb >> shift) & 0xff);
  return 0.299 * red + 0.587 * green + 0.114 * blue > 128;
}

function Ink({ color }: Props) {
  return <StatusBar style={isLight(color) ? 'light' : 'dark'} />;
}

function ScreenInk(props: Props) {
  return useIsFocused() ? <Ink {...props} /> : null;
}

/**
 * Makes the status bar's clock and icons light or dark, like `color`, while its screen is in front. The last one
 * mounted wins. On Android only overlays reach under the status bar, so a screen draws this on iOS alone.
 */
export function StatusBarInk(props: Props) {
  return useContext(NavigationContext) ? <ScreenInk {...props} /> : <Ink {...props} />;
}
