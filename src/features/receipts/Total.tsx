/*
 * Shows the order's total as a row that can be pressed to open its breakdown. `receiptLines` turns
 * the order, bonus and catalogue data into lines for the given kind, and each line is drawn by its
 * own `kind`. The breakdown is built only while it is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Number as Amount, Pressable, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';
import { formatToRupiah } from '@/utils/numbers';
import type { OrderPageProps } from './pageProps';
import { PaymentListItem } from './PaymentListItem';
import { receiptLines, type ReceiptKind, type ReceiptLine } from './receiptLines';

function Line({ line }: { line: ReceiptLine }) {
  if (line.kind === 'worded') return <PaymentListItem name={line.name} price={line.price} />;
  // A name that is already text, such as one from the data, must bypass translation.
  if (line.kind === 'named') return <PaymentListItem isTranslate={false} name={line.name} price={line.price} />;
  // What remains is a reduction. A numeric price is negated before formatting, so 5000 is shown as
  // minus 5000 rupiah; a string is already worded and is printed as it is.
  return (
    <View style={styles.voucher}>
      <Text translate={false} color={Color.grey100} style={styles.wide}>
        {line.name}
      </Text>
      <Text translate={false} color={Color.freshOrange125}>
        {typeof line.price === 'string' ? line.price : formatToRupiah(-line.price)}
      </Text>
    </View>
  );
}

type Props = OrderPageProps & {
  /**
   * Passed on to `receiptLines`, where it selects the set of lines.
   */
  kind: ReceiptKind;
  label?: TextKey;
  /** What is to be paid, by default. */
  amount?: number;
};

/** The amount, which opens into what it is made of. */
export function Total({
  kind,
  label = 'text.payment.totalPayment',
  amount,
  profile,
  orderDetail,
  bonusDetail,
  catalogPackage,
}: Props) {
  // Must stay above the early return below, since hooks have to run in the same order on every
  // render, also on those without an order.
  const [isDetail, setIsDetail] = useState(false);
  if (!orderDetail) return null;
  // The language goes along because some of what is listed may depend on it, and it is undefined
  // without a profile.
  const source = { orderDetail, bonusDetail, catalogPackage, language: profile?.languagePreference };

  // `amount` replaces the order's own sum in the top row only, and the lines below still come from
  // the order. An `amount` of 0 is kept, as `??` gives way to null and undefined alone.
  return (
    <View style={styles.total}>
      <Pressable
        name="DetailPaymentId"
        aria-expanded={isDetail}
        onPress={() => setIsDetail(!isDetail)}
        style={styles.toggle}
      >
        <Text text={label} style={styles.wide} />
        <Amount currency bold value={amount ?? orderDetail.payment_amount} />
        <Icon name={isDetail ? 'kv-arrow-up' : 'kv-arrow-down'} color={Color.skyBlue125} />
      </Pressable>
      {isDetail && (
        <View testID="PaymentDetail" style={styles.detail}>
          {receiptLines(kind, source).map((line, index) => (
            <Line key={index} line={line} />
          ))}
        </View>
      )}
    </View>
  );
}

const rule = { borderTopWidth: 1, borderColor: Color.grey25 };

const styles = sheet({
  total: { ...rule, marginTop: METRICS.gutter.xxxs },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    paddingTop: moderateScale(14),
    paddingBottom: METRICS.gutter.xxxs,
  },
  wide: { flex: 1 },
  detail: { ...rule, marginTop: moderateScale(10), paddingTop: METRICS.gutter.xs },
  voucher: { flexDirection: 'row', gap: METRICS.gutter.s, paddingVertical: METRICS.gutter.xxs },
});
