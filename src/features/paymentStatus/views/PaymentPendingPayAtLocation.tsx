/*
 * Draws the pending page for an order that is paid at the pickup place, with a QR code in the body
 * and the home or change buttons in the footer. The height of the screen decides the size of the
 * code and where the hint goes. Without an order nothing is drawn.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { paymentCodeOf } from '@/features/receipts/shownNumbers';
import { isShortScreen } from '@/features/receipts/StatusPage';
import { QrCode } from '@/libraries';
import { HomeOrChange, PendingPage } from './parts/PendingPage';

export function PaymentPendingPayAtLocation(props: PendingPageProps) {
  if (!props.orderDetail) return null;
  const code = paymentCodeOf(props.orderDetail);

  // One hint, used in one of two places: above the footer buttons on a tall screen, under the QR
  // code on a short one. In the second place it depends on the code, so a short screen without a
  // code shows no hint.
  const hint = (
    <Text caption lg center color={Color.grey100} text="paymentConfirmation.text.pickupBoothDesc" style={styles.hint} />
  );
  const footer = (
    <>
      {!isShortScreen && hint}
      <HomeOrChange {...props} />
    </>
  );

  return (
    <PendingPage {...props} name="PaymentPendingPayAtLocation" kind="counter" footer={footer}>
      {code !== undefined && (
        <View style={styles.code}>
          <Image source="img-payment-qris" resizeMode="contain" style={styles.mark} />
          <QrCode value={code} size={moderateScale(isShortScreen ? 160 : 190)} />
          {isShortScreen && hint}
        </View>
      )}
    </PendingPage>
  );
}

const styles = sheet({
  code: { alignItems: 'center', gap: moderateScale(12), paddingBottom: moderateScale(12) },
  mark: { width: moderateScale(108), height: moderateScale(36) },
  hint: { marginBottom: METRICS.gutter.xxxs, lineHeight: moderateScale(18) },
});
