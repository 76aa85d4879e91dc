/*
 * Draws one line of a price list, with the name on the left and the amount in bold at the right
 * edge.
 */
import { View } from 'react-native';
import { Color, METRICS, Number, sheet, Text } from '@/components';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';

/**
 * A name must be a known text key unless `isTranslate` is literally false, which admits any
 * string.
 */
type Props = { price?: number } & ({ isTranslate?: boolean; name?: TextKey } | { isTranslate: false; name?: string });

/**
 * A price left out counts as 0. The name is translated here, so `Text` is told not to do it again.
 */
export function PaymentListItem({ name, price = 0, isTranslate = true }: Props) {
  const language = useLanguage();
  return (
    <View style={styles.row}>
      <Text translate={false} sm color={Color.grey100}>
        {isTranslate && name ? transformRuntimeKey(name, language) : name}
      </Text>
      <Number currency bold value={price} textProps={{ md: false }} style={styles.price} />
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', gap: METRICS.gutter.s, paddingVertical: METRICS.gutter.xxs },
  price: { flexShrink: 0, marginLeft: 'auto' },
});
