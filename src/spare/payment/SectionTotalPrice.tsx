/*
 * Draws the total on the payment page together with a toggle for the order's summary. The amount
 * is worked out anew on each render from the draft and the order detail, and the component keeps
 * no state: whether the summary is open comes in through `isDetail`, and a press is only reported
 * to the parent.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Number, Pressable, sheet, Text } from '@/components';
import { amountDue, voucherDiscount } from '@/features/orders/amounts';
import type { OrderDetail, OrderDraft } from '@/store/slices/order';

interface Props {
  /** The order's summary is open. */
  isDetail?: boolean;
  orderDraft?: Partial<OrderDraft> | null;
  orderDetail?: OrderDetail | null;
  onPressSummary?: () => unknown;
}

/**
 * `amountDue` is asked with the voucher blanked out, so a voucher in the draft can't be counted
 * there and again below.
 */
function netTotal({ orderDraft, orderDetail }: Props) {
  const total = amountDue({ ...orderDraft, voucher: null }, orderDetail);
  // Without an order detail the second test is false, so the draft's voucher is subtracted here.
  const isTakenOffByServer = orderDetail?.shipping_type !== null && !!orderDetail?.voucher?.data;
  // A discount above the total stops at zero: 10,000 less 12,000 shows 0, not -2,000.
  return isTakenOffByServer ? total : Math.max(0, total - voucherDiscount(orderDraft?.voucher, total));
}

export function SectionTotalPrice(props: Props) {
  const { isDetail = false, onPressSummary } = props;
  return (
    <View style={[styles.block, !isDetail && styles.raised]}>
      <Text bold color={Color.grey75} text="title.payment.totalAmount" />
      <View style={styles.row}>
        <Number currency bold value={netTotal(props)} style={styles.amount} />
        <Pressable aria-expanded={isDetail} onPress={() => onPressSummary?.()} style={styles.row}>
          <Text caption lg text="button.seeDetail" />
          <View style={styles.badge}>
            <Icon name={isDetail ? 'kv-arrow-up' : 'kv-arrow-down'} size={FONTS.size.M} color={Color.white} />
          </View>
        </Pressable>
      </View>
    </View>
  );
}

const styles = sheet({
  block: { gap: METRICS.gutter.xxxs, padding: METRICS.gutter.s, backgroundColor: Color.white },
  raised: METRICS.dynamicShadow(5),
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  amount: { flex: 1, fontSize: FONTS.size.XXXL },
  badge: {
    width: moderateScale(22),
    height: moderateScale(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(11),
    backgroundColor: Color.skyBlue100,
  },
});
