import { PageButton } from '@/features/receipts/buttons';
import { Fact } from '@/features/receipts/facts';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import { PaidHeader } from '@/features/receipts/PaidHeader';
import { Receipt } from '@/features/receipts/Receipt';
import { StatusPage } from '@/features/receipts/StatusPage';
import { Total } from '@/features/receipts/Total';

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
