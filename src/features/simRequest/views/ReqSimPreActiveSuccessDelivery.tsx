import { PageButton } from '@/features/receipts/buttons';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { orderNumberOf } from '@/features/receipts/shownNumbers';
import { SimOrderFacts, SimOrderPage } from './SimOrderPage';

type Props = OrderPageProps & { onPress?: Action; isRequestNewSimFree?: boolean };

export function ReqSimPreActiveSuccessDelivery({ profile, orderDetail, onPress, isRequestNewSimFree }: Props) {
  if (!orderDetail) return null;
  return (
    <SimOrderPage
      testID="ReqSimPreActiveSuccessDelivery"
      title={isRequestNewSimFree ? 'requestSimCard.payment.delivery' : 'paymentConfirmation.success.roduz'}
      name={profile?.name}
      footer={<PageButton look="white" title="button.backToDashboard" onPress={onPress} />}
    >
      <SimOrderFacts orderId={orderNumberOf(orderDetail)} msisdn={orderDetail.msisdn} />
    </SimOrderPage>
  );
}
