import { View } from 'react-native';
import { Color, Icon, Image, moderateScale, Pressable, RuntimeText, sheet, Text, useNow } from '@/components';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { CardVoucherScooped } from '../../views/CardVoucherScooped';
import { timeLeftOfVoucher } from '../../voucherValidity';

interface Props {
  /** Without one the card invites to choose one. */
  voucher?: PaymentVoucher | null;
  /** The card lies on white. */
  isNewCheckout?: boolean;
  onPressAdd?: () => unknown;
  onPressRemove?: () => unknown;
  onPressTerms?: () => unknown;
}

export function VoucherEntry({ voucher, isNewCheckout, onPressAdd, onPressRemove, onPressTerms }: Props) {
  const now = useNow();
  const gift = (
    <View style={styles.stub}>
      <Image contentIcon source="kv-rewards" style={styles.gift} />
    </View>
  );

  if (!voucher) {
    return (
      <CardVoucherScooped
        disabled={false}
        isNewCheckout={isNewCheckout}
        imgChildren={gift}
        onPress={onPressAdd}
        containerStyle={styles.invitation}
      >
        <View style={styles.row}>
          <Text bold text="roduz.payment.inputVoucher" style={styles.fill} />
          <Image contentIcon source="kv-add-blue" style={styles.add} />
        </View>
      </CardVoucherScooped>
    );
  }

  const { params, ...validity } = timeLeftOfVoucher(voucher.expired_date, now);
  return (
    <View>
      <CardVoucherScooped
        disabled={false}
        isNewCheckout={isNewCheckout}
        colorDivider={Color.grey15}
        imgChildren={voucher.image ? <Image source={{ uri: voucher.image }} style={styles.picture} /> : gift}
        onPress={onPressRemove}
      >
        <View style={styles.row}>
          <View style={[styles.fill, styles.words]}>
            <Text translate={false} bold numberOfLines={2}>
              {voucher.title}
            </Text>
            <RuntimeText caption md {...validity} params={params ?? undefined} />
          </View>
          <Icon name="kv-close" size={moderateScale(22)} color={Color.grey75} />
        </View>
      </CardVoucherScooped>
      {/* Over the card: inside it a screen reader would never reach the link. */}
      <Pressable testID="VoucherTerms" hitSlop={0} onPress={() => onPressTerms?.()} style={styles.terms}>
        <Text caption lg bold color={Color.skyBlue125} text="roduz.payment.tnc" />
      </Pressable>
    </View>
  );
}

const STUB = moderateScale(76);
const EDGE = moderateScale(18);

const styles = sheet({
  invitation: { minHeight: moderateScale(64) },
  stub: { width: STUB, alignItems: 'center' },
  gift: { width: moderateScale(38), height: moderateScale(38) },
  picture: { width: STUB, minHeight: STUB, flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: EDGE, paddingRight: moderateScale(14) },
  fill: { flex: 1 },
  words: { gap: 3, paddingTop: moderateScale(12), paddingBottom: moderateScale(32) },
  add: { width: moderateScale(24), height: moderateScale(24) },
  terms: { position: 'absolute', bottom: 0, left: STUB, paddingHorizontal: EDGE, paddingVertical: moderateScale(10) },
});
