import { View } from 'react-native';
import { Color, sheet } from '@/components/theme';
import type { ArrowPosition } from './types';

const SIZE = 8;

export function Arrow({ position, tip }: { position: ArrowPosition; tip: number }) {
  return <View style={[styles.arrow, styles[position], { marginLeft: tip - SIZE }]} />;
}

// The negative margins close the hairline that rounding leaves between the arrow and its card.
const styles = sheet({
  arrow: { width: 2 * SIZE, borderLeftWidth: SIZE, borderRightWidth: SIZE, borderColor: Color.transparent },
  top: { borderBottomWidth: SIZE, borderBottomColor: Color.white, marginBottom: -0.5 },
  bottom: { borderTopWidth: SIZE, borderTopColor: Color.white, marginTop: -0.5 },
});
