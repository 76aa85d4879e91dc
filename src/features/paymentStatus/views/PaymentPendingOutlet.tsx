/*
 * Draws the pending page for paying at an outlet counter, with a QR code beside the facts that
 * identify the order. OutletPage supplies the frame, and this view adds the code block and a
 * second button for finding the nearest counter. Without an order nothing is drawn.
 */
import { View } from 'react-native';
import { Image, METRICS, sheet } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { CodeBesideFacts, Fact } from '@/features/receipts/facts';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { outletPhone, paymentCodeOf } from '@/features/receipts/shownNumbers';
import { QrCode } from '@/libraries';
import { OutletPage } from './parts/OutletPage';
import { RecipientFact } from './parts/PendingPage';

export function PaymentPendingOutlet(props: PendingPageProps) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  const code = paymentCodeOf(orderDetail);

  // The order number, phone and recipient live inside the code block, so when paymentCodeOf gives
  // undefined they vanish along with the QR code and only the frame and its buttons remain. An
  // empty phone is shown as a dash, which keeps its row in place.
  return (
    <OutletPage
      {...props}
      name="PaymentPendingOutlet"
      secondButton={<PageButton look="outlined" title="button.checkNearestCounter" onPress={props.onPressTop} />}
    >
      {code !== undefined && (
        <CodeBesideFacts
          code={
            <View style={styles.code}>
              <Image source="img-payment-qris" resizeMode="contain" imgHeight={28} />
              <QrCode value={code} size={130} />
            </View>
          }
        >
          <Fact stacked label="paymentConfirmation.label.orderId" value={orderDetail.order_id} />
          <Fact
            stacked
            label="paymentConfirmation.label.phoneNumber"
            value={outletPhone(profile, orderDetail) || '-'}
          />
          <RecipientFact stacked orderDetail={orderDetail} />
        </CodeBesideFacts>
      )}
    </OutletPage>
  );
}

const styles = sheet({ code: { alignItems: 'center', gap: METRICS.gutter.xs } });
