import { View } from 'react-native';
import { Color, Icon, Image, moderateScale, RuntimeText, sheet, Text, useNow } from '@/components';
import { CardComponent } from '@/features/payment/views/CardComponent';
import { CardVoucherScooped } from '@/features/payment/views/CardVoucherScooped';
import { handleDateVoucher, timeLeftOfVoucher } from '@/features/payment/voucherValidity';
import { useLanguage } from '@/store/hooks';
import type { PaymentVoucher } from '@/store/slices/voucher';

interface Props {
  voucher: PaymentVoucher;
  isSearchResult?: boolean;
  onPress: () => unknown;
}

export function VoucherCard({ voucher, onPress }: Props) {
  const language = useLanguage();
  const { text, translate, color, params } = handleDateVoucher(voucher.expired_date, language, useNow());
  return (
    <CardComponent
      image={{ uri: voucher.image }}
      topText={voucher.category}
      title={voucher.title}
      titleProps={{ numberOfLines: 2 }}
      bottomText={text}
      bottomTextTranslate={translate}
      bottomTextProps={{ color, params: params ?? undefined }}
      isEmpty={voucher.isEmpty}
      onPress={onPress}
    />
  );
}

export function VoucherTicket({ voucher, isSearchResult, onPress }: Props) {
  const { text, translate, params } = timeLeftOfVoucher(voucher.expired_date, useNow());
  return (
    <CardVoucherScooped
      thickness={2}
      colorDivider={Color.grey15}
      isStockEmpty={voucher.isEmpty}
      disabled={Boolean(voucher.isEmpty) && !isSearchResult}
      imgChildren={<Image source={{ uri: voucher.image || voucher.image_v2 }} style={styles.picture} />}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <Text translate={false} html bold>
            {voucher.title}
          </Text>
          <RuntimeText caption md color={Color.grey75} text={text} translate={translate} params={params ?? undefined} />
        </View>
        <Icon name="kv-arrow-right" size={moderateScale(24)} />
      </View>
    </CardVoucherScooped>
  );
}

const STUB = moderateScale(80);

const styles = sheet({
  picture: { width: STUB, minHeight: STUB, flexGrow: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: moderateScale(12),
    paddingLeft: moderateScale(18),
  },
  words: { flex: 1, gap: 4 },
});
