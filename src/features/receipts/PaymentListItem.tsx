/*
 * Draws one receipt row, with a name on the left and a price in rupiah on the right.
 */
import { View } from 'react-native';
import { Color, METRICS, Number, RuntimeText, sheet } from '@/components';
import type { TextKey } from '@/languages/types';

/**
 * Free text is accepted only with `isTranslate: false`; otherwise the name must be a known text
 * key.
 */
type Props = { price?: number } & ({ isTranslate?: boolean; name?: TextKey } | { isTranslate: false; name?: string });

export function PaymentListItem({ name, price = 0, isTranslate = true }: Props) {
  return (
    <View style={styles.row}>
      <RuntimeText sm translate={isTranslate} color={Color.grey100} text={name} />
      <Number currency bold value={price} textProps={{ md: false }} style={styles.price} />
    </View>
  );
}

/**
 * The automatic margin pushes the price to the right edge, and without shrinking it stays whole
 * beside a long name.
 */
const styles = sheet({
  row: { flexDirection: 'row', gap: METRICS.gutter.s, paddingVertical: METRICS.gutter.xxs },
  price: { flexShrink: 0, marginLeft: 'auto' },
});
