import { View } from 'react-native';
import { Color, FONTS, Image, METRICS, moderateScale, sheet, Text } from '@/components';

type Props = { kStamp?: number | string; isExpired?: boolean; isTotal?: boolean };

export function AmountKstamp({ kStamp = 0, isExpired = false, isTotal = false }: Props) {
  return (
    <View testID="AmountKstamp" style={[styles.chip, isTotal && styles.reversed, isExpired && styles.expired]}>
      <Text translate={false} bold color={isExpired ? Color.grey75 : Color.white} style={styles.amount}>
        {isTotal ? `${kStamp}` : `+ ${kStamp}`}
      </Text>
      <Image contentIcon source={isExpired ? 'kv-stamp-grey' : 'kv-stamp'} style={styles.stamp} />
    </View>
  );
}

const { xxxs, xs } = METRICS.gutter;

const styles = sheet({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: xxxs,
    paddingVertical: xxxs,
    paddingHorizontal: xs,
    borderRadius: moderateScale(16),
    backgroundColor: Color.transparentGrey70,
  },
  reversed: { flexDirection: 'row-reverse' },
  expired: { backgroundColor: 'rgba(221, 226, 232, 0.9)' },
  amount: { fontSize: FONTS.size.XXXXS, lineHeight: moderateScale(13) },
  stamp: { width: moderateScale(16), height: moderateScale(16) },
});
