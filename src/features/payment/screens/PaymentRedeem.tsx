/*
 * Shows the shared payment page for a reward order, adding the matching reward from the store as
 * its bonus and reporting the visit once at mount.
 */
import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { isSamePackage } from '@/features/orders/rewardOrder';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import type { BonusDetail } from '@/store/slices/order';
import type { RootState } from '@/store/types';
import { usePaymentPage } from '../methods/usePaymentPage';
import { PaymentView } from '../methods/views/PaymentView';

/**
 * Pairs each order item with the rewards of the same package and keeps the last pair: items B then
 * A, with rewards for both, give the reward of A. Without an order detail or a match the result is
 * undefined.
 */
const compareItemWithReward = ({ order, voucher }: RootState): BonusDetail | undefined =>
  order.detail?.items
    .flatMap(item => voucher.list.filter(reward => isSamePackage(reward.package_id, item.plan_id)))
    .at(-1);

export function PaymentRedeem({ navigation, route }: ScreenProps<'PAYMENTREDEEM'>) {
  const bonus = useAppSelector(compareItemWithReward);
  // No `create`: the draft knows nothing of a reward, so this order is only ever loaded again.
  const { view } = usePaymentPage({
    navigation,
    route,
    onOrder: () => async () => void Analytic.InitiateCheckout(false),
  });

  useEffect(() => void Analytic.onDidMountPaymentPage(false), []);

  return <PaymentView {...view} bonus={bonus} />;
}
