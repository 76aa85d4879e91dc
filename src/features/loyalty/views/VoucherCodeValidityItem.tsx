import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import { formatDay } from '@/utils/time';

type Props = { expiredDate?: string | null; isExpired?: boolean; style?: StyleProp<ViewStyle> };

export function VoucherCodeValidityItem({ expiredDate, isExpired = false, style }: Props) {
  const language = useLanguage();
  const date = expiredDate && formatDay(expiredDate, 'DD MMMM YYYY', language);
  if (!date) return null;
  return (
    <View testID="VoucherValidity" style={[styles.row, style]}>
      <Text caption lg color={Color.grey75} text="loyalty.text.validUntil" />
      <View style={[styles.chip, { backgroundColor: isExpired ? Color.transparentGrey70 : Color.red }]}>
        <Text translate={false} caption md bold color={Color.white}>
          {date}
        </Text>
      </View>
    </View>
  );
}

const { xxxs, xs } = METRICS.gutter;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs },
  chip: { paddingHorizontal: xs, paddingVertical: xxxs, borderRadius: moderateScale(12) },
});
