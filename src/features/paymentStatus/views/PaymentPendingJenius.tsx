/*
 * Draws the pending page for a Jenius transfer: the transfer facts, a card with the payment code,
 * and a button that opens the bank's app above the usual transfer footer. Without an order nothing
 * is drawn; without a code only the card is missing.
 */
import { PageButton } from '@/features/receipts/buttons';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { paymentCodeOf } from '@/features/receipts/shownNumbers';
import { isIos, openLink } from '@/libraries';
import { JENIUS_APP_STORE, JENIUS_APP_URL, JENIUS_PLAYSTORE } from '@/utils/constants/payment';
import { AccountCard } from './parts/AccountCard';
import { PendingPage, TransferFacts, TransferFooter } from './parts/PendingPage';

/**
 * The store is tried only when opening the app's own link rejects. The last catch swallows a
 * failure of the store link too, so a press never ends in an unhandled rejection.
 */
const onPressOpenJenius = () =>
  openLink(JENIUS_APP_URL)
    .catch(() => openLink(isIos ? JENIUS_APP_STORE : JENIUS_PLAYSTORE))
    .catch(() => {});

export function PaymentPendingJenius(props: PendingPageProps) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  const code = paymentCodeOf(orderDetail);

  const footer = (
    <>
      <PageButton title="button.payment.openJeniusApp" onPress={onPressOpenJenius} />
      <TransferFooter {...props} homeLook="outlined" />
    </>
  );

  return (
    <PendingPage {...props} name="PaymentPendingJenius" kind="transfer" footer={footer}>
      <TransferFacts profile={profile} orderDetail={orderDetail} />
      {code !== undefined && <AccountCard logo="jenius" number={code} />}
    </PendingPage>
  );
}
