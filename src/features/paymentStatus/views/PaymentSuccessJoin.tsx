import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { phoneText } from '@/utils/phoneNumbers';
import type { Action, OrderPageProps } from '../pageProps';
import { orderNumberOf } from '../shownNumbers';
import { PageButton } from './parts/actions';
import { Fact } from './parts/facts';
import { PaidHeader } from './parts/PaidHeader';
import { Receipt } from './parts/Receipt';
import { StatusPage } from './parts/StatusPage';
import { Total } from './parts/Total';

export function PaymentSuccessJoin({ onPress, ...order }: OrderPageProps & { onPress?: Action }) {
  const { profile, orderDetail } = order;
  if (!orderDetail) return null;
  const address = orderDetail.shipping_receiver_address;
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
