/*
 * Holds the settings of one minimarket chain and passes them on to MinimarketPage, which draws the
 * page.
 */
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { MinimarketPage, type Chain } from './parts/MinimarketPage';

/**
 * maskedCode is nineteen asterisks and is compared whole, so a code with any other count of them
 * would still get a barcode.
 */
const indomaret: Chain = {
  name: 'PaymentPendingIndomaret',
  barWidth: 1.9,
  feeNote: 'paymentConfirmation.text.indomaretAdminFee',
  phoneLabel: 'paymentConfirmation.label.phoneNumber',
  maskedCode: '*'.repeat(19),
};

export function PaymentPendingIndomaret(props: PendingPageProps) {
  return <MinimarketPage {...props} chain={indomaret} />;
}
