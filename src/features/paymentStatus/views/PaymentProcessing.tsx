/*
 * Draws the page for a payment that is being processed, with a header, the transfer facts and the
 * total. Whether the payment has been reported as paid changes both the footer and the header.
 */
import { PageButton } from '@/features/receipts/buttons';
import { HeaderPayment } from '@/features/receipts/HeaderPayment';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { Receipt } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';
import { PAYMENT_PROCESSING } from '@/utils/constants/payment';
import { mayChangeMethod } from '../pageRules';
import { HomeOrChange, TransferFacts } from './parts/PendingPage';

/** Paid by phone, so there is no account to transfer to and no time that runs out. */
export function PaymentProcessing({ isReportedPaid, ...props }: PendingPageProps & { isReportedPaid?: boolean }) {
  // isReportedPaid has been taken out of props by now, so the spreads into HomeOrChange and Total
  // do not carry it.
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
  // Once reported paid, only the way back to the dashboard is offered and ifUnpaid is undefined.
  // Otherwise HomeOrChange is the footer, and ifUnpaid is 'changeMethod' where mayChangeMethod
  // allows it and 'orderAgain' where it does not.
  return (
    <StatusPage
      name="PaymentProcessing"
      footer={
        isReportedPaid ? (
          <PageButton title="button.backToDashboard" onPress={props.onPressTop} />
        ) : (
          <HomeOrChange {...props} />
        )
      }
    >
      <HeaderPayment
        status={PAYMENT_PROCESSING}
        ifUnpaid={isReportedPaid ? undefined : mayChangeMethod(props) ? 'changeMethod' : 'orderAgain'}
        lang={profile?.languagePreference}
        totalAmount={orderDetail.payment_amount}
      />
      <Receipt>
        <TransferFacts profile={profile} orderDetail={orderDetail} />
        <Total {...props} kind="transfer" />
      </Receipt>
    </StatusPage>
  );
}
