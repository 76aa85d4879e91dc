/*
 * Draws the success page for a customer who has joined, listing where the SIM card goes, the order
 * number, the phone number and the total. A banner about how long the quota is valid stands in the
 * footer, above the button back to the dashboard. Without an order nothing is drawn.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { PaidHeader } from '@/features/receipts/PaidHeader';
import { Receipt } from '@/features/receipts/Receipt';
import { orderNumberOf } from '@/features/receipts/shownNumbers';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { phoneText } from '@/utils/phoneNumbers';

export function PaymentSuccessJoin({ onPress, ...order }: OrderPageProps & { onPress?: Action }) {
  // The rest object holds all props but onPress, so the button's handler is not spread into Total
  // below.
  const { profile, orderDetail } = order;
  if (!orderDetail) return null;
  const address = orderDetail.shipping_receiver_address;
  // Tested after formatting: if phoneText gives an empty result the row is dropped, so no label
  // stands without a number. The address row follows the same rule, while the order number is
  // always listed.
  const phone = phoneText(orderDetail.msisdn);

  const footer = (
    <>
      <View style={styles.banner}>
        <Image source="img-one-finger" imgWidth={moderateScale(28)} />
        <Text caption md color={Color.grey100} text="paymentConfirmation.text.quotaValidityInfo" style={styles.info} />
      </View>
      <PageButton title="button.backToDashboard" onPress={onPress} />
    </>
  );

  // The address is stacked and held to two lines, so a long one cannot push the order number and
  // total far down the receipt.
  return (
    <StatusPage name="PaymentSuccessJoin" footer={footer}>
      <PaidHeader profile={profile} orderDetail={orderDetail} />
      <Receipt>
        {!!address && <Fact stacked numberOfLines={2} label="paymentConfirmation.label.address" value={address} />}
        <Fact label="paymentConfirmation.label.orderId" value={orderNumberOf(orderDetail)} />
        {!!phone && <Fact label="label.phoneNumber" value={phone} />}
        <Total {...order} kind="join" />
      </Receipt>
    </StatusPage>
  );
}

const styles = sheet({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    marginBottom: METRICS.gutter.xxxs,
    padding: moderateScale(10),
    borderRadius: moderateScale(12),
    backgroundColor: Color.skyBlue25,
  },
  info: { lineHeight: moderateScale(16) },
});
