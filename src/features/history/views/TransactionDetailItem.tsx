import { memo } from 'react';
import { View } from 'react-native';
import { Color, FONTS, moderateScale, Number, sheet, Text } from '@/components';
import { PAYMENT_FAILED } from '@/utils/constants';
import { TransactionPicture, type TransactionImage } from './cardParts';

export type DetailItemProps = {
  date?: string;
  image?: TransactionImage;
  title?: string;
  price?: number | '';
  status?: string;
  isTicket?: boolean;
};

export const TransactionDetailItem = memo(function TransactionDetailItem(props: DetailItemProps) {
  const { date = '00-00-0000', image, title, price, status, isTicket } = props;
  const { S, XS, XXXS } = FONTS.size;
  return (
    <View testID="TransactionHeader" style={styles.card}>
      <TransactionPicture image={image} isGrey={status === PAYMENT_FAILED && !isTicket} />
      <View style={styles.names}>
        <Text translate={false} bold numberOfLines={1} style={{ fontSize: isTicket ? XS : S }}>
          {title}
        </Text>
        <Text translate={false} color={Color.grey75} style={{ fontSize: isTicket ? XXXS : XS }}>
          {date}
        </Text>
      </View>
      <Number currency bold value={price || 0} style={styles.price} />
    </View>
  );
});

const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    padding: moderateScale(12),
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: moderateScale(12),
  },
  names: { flex: 1, gap: moderateScale(2) },
  price: { flexShrink: 0, fontSize: FONTS.size.S },
});
