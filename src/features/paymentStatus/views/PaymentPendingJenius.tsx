import { PageButton, PageLink } from '@/features/receipts/buttons';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { paymentCodeOf } from '@/features/receipts/shownNumbers';
import { isIos, openLink } from '@/libraries';
import { JENIUS_APP_STORE, JENIUS_APP_URL, JENIUS_PLAYSTORE } from '@/utils/constants/payment';
import { mayChangeMethod } from '../pageRules';
import { AccountCard } from './parts/AccountCard';
import { PendingPage, TransferFacts } from './parts/PendingPage';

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
      {mayChangeMethod(props) ? (
        <PageButton look="outlined" title="changePaymentMethod.button" onPress={props.onPressBottom} />
      ) : (
        <PageButton look="outlined" title="button.backToDashboard" onPress={props.onPressTop} />
      )}
      <PageLink title="button.payment.transferInstruction" onPress={props.onPressPaymentInstruction} />
    </>
  );

  return (
    <PendingPage {...props} name="PaymentPendingJenius" kind="transfer" footer={footer}>
      <TransferFacts profile={profile} orderDetail={orderDetail} />
      {code !== undefined && <AccountCard logo="jenius" number={code} />}
    </PendingPage>
  );
}
