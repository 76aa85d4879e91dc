/*
 * Shows one past transaction as a row with picture, titles, price and date, and a buy button where
 * the purchase may be repeated. The row's only way out is that button, which hands the whole
 * record to `onPress`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { amountPaid, titlesOf } from '@/features/history/rules';
import { CardButton, PICTURE_SIZE, PlaceholderBars, TransactionPicture } from '@/features/history/views/cardParts';
import type { TransactionRecord } from '@/store/slices/transaction';
import { formatToRupiah } from '@/utils/numbers';

/**
 * Kept as strings, since ids are converted with `String` before the comparison.
 */
const NOT_SOLD_AGAIN = ['10278', '10353', '10354', '10355', '10356', '10357'];

type Props = {
  item?: TransactionRecord | null;
  isLoading?: boolean;
  onPress?: (item: TransactionRecord) => unknown;
};

export const CardLastTransaction = memo(function CardLastTransaction({ item, isLoading, onPress }: Props) {
  // A missing item also draws the skeleton, even when nothing is loading.
  if (isLoading || !item) {
    return (
      <View style={styles.row}>
        <Skeleton circle width={PICTURE_SIZE} />
        <PlaceholderBars />
        <Skeleton width={62} height={24} radius={30} />
      </View>
    );
  }

  // A price of zero is left out of the title along with its dash.
  const price = amountPaid(item);
  // One listed item is enough to remove the button: ids 10278 and 5 together give no button.
  const isSold = !item.items.some(({ id }) => NOT_SOLD_AGAIN.includes(String(id)));
  return (
    <View style={styles.row}>
      {item.image ? (
        <TransactionPicture image={item.image} />
      ) : (
        <Image contentIcon source="kv-general" style={styles.icon} />
      )}
      <View style={styles.names}>
        <Text translate={false} bold numberOfLines={2}>
          {titlesOf(item.items) + (price ? ` - ${formatToRupiah(price)}` : '')}
        </Text>
        <Text translate={false} caption md color={Color.grey75}>
          {item.date}
        </Text>
      </View>
      {isSold && <CardButton title="button.buy" onPress={() => onPress?.(item)} />}
    </View>
  );
});

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), paddingVertical: METRICS.gutter.xs },
  icon: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  names: { flex: 1, gap: moderateScale(2) },
});
