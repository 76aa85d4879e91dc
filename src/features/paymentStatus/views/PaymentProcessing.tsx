import { HeaderPayment } from '@/features/payment/views/HeaderPayment';
import { PAYMENT_PROCESSING } from '@/utils/constants/payment';
import type { PendingPageProps } from '../pageProps';
import { PageButton } from './parts/actions';
import { HomeOrChange, TransferFacts } from './parts/PendingPage';
import { Receipt } from './parts/Receipt';
import { StatusPage } from './parts/StatusPage';
import { Total } from './parts/Total';

/** The money is on its way, so there is no account to transfer to and no time that runs out. */
export function PaymentProcessing({ isReportedPaid, ...props }: PendingPageProps & { isReportedPaid?: boolean }) {
  const { profile, orderDetail } = props;
  if (!orderDetail) return null;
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
