import type { ReactNode } from 'react';
import { PageButton, PageLink } from '@/features/receipts/buttons';
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { PendingPage } from './PendingPage';

type Props = PendingPageProps & { name: string; secondButton: ReactNode; children: ReactNode };

export function OutletPage({ secondButton, ...props }: Props) {
  const footer = (
    <>
      <PageButton title="button.backToDashboard" onPress={props.onPressBottom} />
      {secondButton}
      <PageLink title="button.payment.outletInstruction" onPress={props.onPressPaymentInstruction} />
    </>
  );
  return <PendingPage {...props} kind="counter" feeNote="paymentConfirmation.text.outletAdminFee" footer={footer} />;
}
