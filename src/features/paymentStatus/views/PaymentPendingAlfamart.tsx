/*
 * Settles what is particular to one minimarket chain and leaves the whole page to MinimarketPage,
 * which receives these settings beside the caller's props.
 */
import type { PendingPageProps } from '@/features/receipts/pageProps';
import { MinimarketPage, type Chain } from './parts/MinimarketPage';

const alfamart: Chain = {
  name: 'PaymentPendingAlfamart',
  barWidth: 1.8,
  feeNote: 'paymentConfirmation.text.alfamartAdminFee',
  phoneLabel: 'label.phoneNumber',
};

export function PaymentPendingAlfamart(props: PendingPageProps) {
  return <MinimarketPage {...props} chain={alfamart} />;
}
