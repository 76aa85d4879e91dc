/*
 * Draws the pending page for a Retailink payment: the payment code as a QR code with a logo in it,
 * and again as text beside the phone and recipient. OutletPage supplies the frame. The second
 * button, for changing the payment method, appears only when the order allows it.
 */
import { Image } from '@/components';
import { PageButton } from '@/features/receipts/buttons';
import { CodeBesideFacts, Fact } from '@/features/receipts/facts';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { outletPhone, paymentCodeOf } from '@/features/receipts/shownNumbers';
import { QrCode } from '@/libraries';
import { getIsTrue } from '@/utils/values';
import { mayChangeMethod } from '../pageRules';
import { OutletPage } from './parts/OutletPage';
import { RecipientFact } from './parts/PendingPage';

export function PaymentPendingRetailink(props: PendingPageProps) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  const code = paymentCodeOf(orderDetail);
  // Both conditions must hold: the general rule in mayChangeMethod, and an order that is not
  // marked is_outlet. An outlet order therefore gets false as its secondButton, even where the
  // general rule would let the customer change.
  const mayChange = mayChangeMethod(props) && !getIsTrue(orderDetail.is_outlet);

  return (
    <OutletPage
      {...props}
      name="PaymentPendingRetailink"
      secondButton={
        mayChange && (
          <PageButton look="outlined" title="changePaymentMethod.button" onPress={props.onPressChangePayment} />
        )
      }
    >
      {code !== undefined && (
        <CodeBesideFacts
          code={
            <QrCode value={code} size={123}>
              <Image source="img-payment-retailink" imgWidth={25} />
            </QrCode>
          }
        >
          <Fact stacked label="paymentConfirmation.label.paymentCode" value={code} />
          <Fact stacked label="paymentConfirmation.label.phoneNumber" value={outletPhone(profile, orderDetail)} />
          <RecipientFact stacked orderDetail={orderDetail} />
        </CodeBesideFacts>
      )}
    </OutletPage>
  );
}
