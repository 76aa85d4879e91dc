import type { Action, OrderPageProps } from '@/features/paymentStatus/pageProps';
import { orderNumberOf } from '@/features/paymentStatus/shownNumbers';
import { PageButton } from '@/features/paymentStatus/views/parts/actions';
import { Total } from '@/features/paymentStatus/views/parts/Total';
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
