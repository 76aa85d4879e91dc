/*
 * Draws the success page for a renewed plan, with the paid header, the order number and the total,
 * and the OTP invitation over it. An order with automatic renewal counts as a subscription, which
 * changes the footer and adds a phone row. Without an order nothing is drawn.
 */
import { PageButton } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, OrderPageProps, OtpInvitationProps } from '@/features/receipts/pageProps';
import { PaidHeader } from '@/features/receipts/PaidHeader';
import { purchaseOf } from '@/features/receipts/purchase';
import { Receipt } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { getStatusAutoRenewal } from '@/utils/orderStatus';
import { phoneText } from '@/utils/phoneNumbers';
import { provisionedNumberOf } from '../pageRules';
import { OtpInvitation } from './parts/OtpInvitation';

type Props = Omit<OrderPageProps, 'bonusDetail'> &
  OtpInvitationProps & { onPress?: Action; navigateToActiveSubscriptions?: Action; navigateToPlanRemaining?: Action };

const name = 'BackToDashboardId';

export function PaymentSuccessRenew(props: Props) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  // This one answer governs both the phone row and the footer, so the two cannot disagree.
  const isSubscription = getStatusAutoRenewal(orderDetail);
  // The number comes from the order's user, not from the order's own msisdn. For a plan that does
  // not renew itself it stays undefined, which removes the row.
  const phone = isSubscription ? orderDetail.user?.phone : undefined;

  // The way back to the dashboard has a different handler in each case: navigateToPlanRemaining
  // for a subscription, where it is the second, outlined button, and onPress otherwise, where it
  // is the only one. A caller that may show both kinds of order has to supply all three handlers.
  const footer = isSubscription ? (
    <>
      <PageButton
        name={name}
        title="autorenewal.seeYourSubscriptionButton"
        onPress={props.navigateToActiveSubscriptions}
      />
      <PageButton name={name} look="outlined" title="button.backToDashboard" onPress={props.navigateToPlanRemaining} />
    </>
  ) : (
    <PageButton name={name} title="button.backToDashboard" onPress={props.onPress} />
  );

  return (
    <StatusPage name="PaymentSuccessRenew" footer={footer}>
      <PaidHeader isRenew planType={purchaseOf(orderDetail)} profile={profile} orderDetail={orderDetail} />
      <Receipt>
        <Fact label="paymentConfirmation.label.orderId" value={provisionedNumberOf(orderDetail)} />
        {!!phone && <Fact label="paymentConfirmation.label.phoneNumber" value={phoneText(phone)} />}
        <Total {...props} kind="renew" />
      </Receipt>
      <OtpInvitation {...props} />
    </StatusPage>
  );
}
