/*
 * Shows a price in coins, followed by the former price struck through if there is one.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';

type Props = { amount?: string | number; former?: number; coinSize?: number };

/**
 * The former price appears only above zero. Comparing with > 0 yields false rather than a bare 0,
 * which React Native would try to render outside a Text.
 */
export function CoinPrice({ amount, former = 0, coinSize = 16 }: Props) {
  const side = moderateScale(coinSize);
  return (
    <View style={styles.row}>
      <Image contentIcon source="kv-point" style={{ width: side, height: side }} />
      <Text translate={false} bold>
        {amount}
      </Text>
      {former > 0 && (
        <Text translate={false} caption md color={Color.grey75} style={styles.struck}>
          {former}
        </Text>
      )}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxxs },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
