import { useState } from 'react';
import { useHasPassed, useLoad, useScreenCalls } from '@/components';
import { transformItemValueReward, transformMonthversaryToRawReward } from '@/features/catalogue/rewards';
import { RewardDetail } from '@/features/loyalty/views/RewardDetail';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { REWARD_MONTHVERSARY } from '@/utils/constants';
import { loadMonthversary, redeemSelectedVoucher } from '../redeem/steps';

declare module '@/navigation/routes' {
  interface RouteParams {
    REDEEMREWARDMONTHVERSARY: { plan?: string | number };
  }
}

export function DetailRewardMonthversary({ navigation, route }: ScreenProps<'REDEEMREWARDMONTHVERSARY'>) {
  const language = useLanguage();
  const voucher = useAppSelector(state => state.voucher.selected);
  const plan = route.params?.plan;
  const [pulls, setPulls] = useState(0);
  const isAsked = !!plan || pulls > 0;
  const { isLoading } = useLoad(loadMonthversary(plan), { key: [plan, pulls], enabled: isAsked });
  const { commit } = useScreenCalls();

  const isExpired = useHasPassed(voucher?.expired_at);
  const isSpent = isExpired || !!voucher?.is_redeem;

  return (
    <RewardDetail
      lang={language}
      variant={REWARD_MONTHVERSARY}
      reward={transformItemValueReward(transformMonthversaryToRawReward(voucher ?? {}))}
      isLoading={isLoading || !isAsked}
      notesImage={voucher?.is_redeem ? 'myReward.title.redeemed' : 'myReward.title.expired'}
      isImageDisabled={isSpent}
      isButtonDisabled={isSpent || !voucher}
      goBack={() => navigation.goBack()}
      onRefresh={() => setPulls(pulls + 1)}
      onPressButton={() => commit(redeemSelectedVoucher())}
    />
  );
}
