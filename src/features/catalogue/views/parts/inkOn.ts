import { processColor } from 'react-native';
import { Color } from '@/components';

/** White or black, whichever reads on a colour that a server chose. */
export function inkOn(ground?: string) {
  const value = processColor(ground);
  if (typeof value !== 'number') return Color.black;
  const brightness = 0.299 * ((value >> 16) & 255) + 0.587 * ((value >> 8) & 255) + 0.114 * (value & 255);
  return brightness > 165 ? Color.black : Color.white;
}
