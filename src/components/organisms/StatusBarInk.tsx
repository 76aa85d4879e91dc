import { useContext } from 'react';
import { processColor } from 'react-native';
import { UnderBarsContext } from '@/components/controls/useInsets';
import { useHasFocus } from '@/components/kit/presence';
import { StatusBar } from '@/libraries/systemBars';

export function isLight(color: string) {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const [red, green, blue] = [16, 8, 0].map(shift => (argb >> shift) & 0xff);
  return 0.299 * red + 0.587 * green + 0.114 * blue > 128;
}

/**
 * Makes the status bar's clock and icons light or dark, like `color`, while its screen is in front and reaches under
 * them. The last one mounted wins.
 */
export function StatusBarInk({ color }: { color: string }) {
  const isUnderBars = useContext(UnderBarsContext);
  const isInFront = useHasFocus();
  return isUnderBars && isInFront ? <StatusBar style={isLight(color) ? 'light' : 'dark'} /> : null;
}
