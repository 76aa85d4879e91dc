import type { Action, OrderPageProps } from '@/features/paymentStatus/pageProps';
import { PageButton } from '@/features/paymentStatus/views/parts/actions';
import { Fact } from '@/features/paymentStatus/views/parts/facts';
import { PaidHeader } from '@/features/paymentStatus/views/parts/PaidHeader';
import { Receipt } from '@/features/paymentStatus/views/parts/Receipt';
import { StatusPage } from '@/features/paymentStatus/views/parts/StatusPage';
import { Total } from '@/features/paymentStatus/views/parts/Total';

type Props = Omit<OrderPageProps, 'bonusDetail'> & { onPress?: Action; navigateToMyReward?: Action };

export function PaymentSuccessRedeemMonthversary({ onPress, navigateToMyReward, ...order }: Props) {
  const { profile, orderDetail } = order;
  if (!orderDetail) return null;

  const footer = (
    <>
      <PageButton name="CheckMyRewardId" title="button.checkMyReward" onPress={navigateToMyReward} />
      <PageButton name="BackToDashboardId" look="outlined" title="button.backToDashboard" onPress={onPress} />
    </>
  );

  return (
    <StatusPage name="PaymentSuccessRedeemMonthversary" footer={footer}>
      <PaidHeader isMonthversary profile={profile} orderDetail={orderDetail} />
      <Receipt>
        <Fact label="paymentConfirmation.label.orderId" value={orderDetail.bss_order_id ?? ''} />
        <Total {...order} kind="renew" />
      </Receipt>
    </StatusPage>
  );
}
