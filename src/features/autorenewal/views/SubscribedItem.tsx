/*
 * Lays out one subscription as a row whose middle column takes the free width, which pushes the
 * caller's mark to the right edge. Title, data and validity come ready for display from the item
 * and are not translated; only the price is formatted here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { ActiveSubscription } from '@/store/slices/autorenewal';
import { formatToRupiah } from '@/utils/numbers';

/** A subscription's icon, its name and what it costs, with a mark on the right. */
export function SubscribedItem({ item, mark }: { item: ActiveSubscription; mark: ReactNode }) {
  // The second line joins three values, in the pattern "data | validity - price".
  return (
    <View style={styles.row}>
      <Image contentIcon source={item.icon} style={styles.icon} />
      <View style={styles.words}>
        <Text translate={false} md bold>
          {item.title}
        </Text>
        <Text translate={false} caption lg color={Color.grey75}>
          {`${item.displayData} | ${item.displayValidity} - ${formatToRupiah(item.price)}`}
        </Text>
      </View>
      {mark}
    </View>
  );
}

const ICON = moderateScale(32);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  icon: { width: ICON, height: ICON },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
});
