import { PageButton } from '@/features/receipts/buttons';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { orderNumberOf } from '@/features/receipts/shownNumbers';
import { Total } from '@/features/receipts/Total';
import { SimOrderFacts, SimOrderPage } from './SimOrderPage';

export function ReqSimActiveSuccessDelivery({ onPress, ...order }: OrderPageProps & { onPress?: Action }) {
  const { profile, orderDetail } = order;
  if (!orderDetail) return null;
  return (
    <SimOrderPage
      testID="ReqSimActiveSuccessDelivery"
      title="paymentConfirmation.success.roduz"
      name={profile?.name}
      footer={<PageButton look="white" title="button.backToDashboard" onPress={onPress} />}
    >
      <SimOrderFacts orderId={orderNumberOf(orderDetail)} msisdn={orderDetail.msisdn} />
      <Total {...order} kind="replacement" />
    </SimOrderPage>
  );
}
