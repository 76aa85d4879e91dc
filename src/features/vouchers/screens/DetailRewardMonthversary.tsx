import { useHasPassed, useLoad, useScreenCalls } from '@/components';
import { transformItemValueReward, transformMonthversaryToRawReward } from '@/features/catalogue/rewards';
import { RewardUnavailable } from '@/features/loyalty/rewards/RewardUnavailable';
import { RewardDetail } from '@/features/loyalty/views/RewardDetail';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { REWARD_MONTHVERSARY } from '@/utils/constants';
import { loadMonthversary, redeemSelectedVoucher } from '../redeem/steps';
import { isBeingPaid } from '../redeem/usingUp';

declare module '@/navigation/routes' {
  interface RouteParams {
    REDEEMREWARDMONTHVERSARY: { plan?: string | number; code?: string };
  }
}

export function DetailRewardMonthversary({ navigation, route }: ScreenProps<'REDEEMREWARDMONTHVERSARY'>) {
  const language = useLanguage();
  const selected = useAppSelector(state => state.voucher.selected);
  const { plan, code } = route.params ?? {};
  // A link does not select its reward, so another one may still be.
  const isKnown = !!plan && String(selected?.package_id) === String(plan);
  const load = useLoad(loadMonthversary(plan, code), {
    key: { plan, code },
    // There is nothing to ask for.
    isGiven: !plan,
    hasContent: isKnown,
    // Another load would choose the reward anew. If that is gone by then, the page goes empty under a popup.
    renews: false,
  });
  const voucher = isKnown ? selected : load.data;
  const { commit } = useScreenCalls();
  const goBack = () => navigation.goBack();

  const isExpired = useHasPassed(voucher?.expired_at);
  const isUsed = !!voucher?.is_redeem && !isBeingPaid(voucher);
  const isSpent = isExpired || isUsed;

  if (!voucher && !load.isRunning) return <RewardUnavailable onBack={goBack} onRetry={load.reload} />;
  return (
    <RewardDetail
      lang={language}
      variant={REWARD_MONTHVERSARY}
      reward={transformItemValueReward(transformMonthversaryToRawReward(voucher ?? {}))}
      isLoading={!voucher}
      notesImage={isUsed ? 'myReward.title.redeemed' : 'myReward.title.expired'}
      isImageDisabled={isSpent}
      isButtonDisabled={isSpent || !voucher}
      goBack={goBack}
      onRefresh={load.refresh}
      onPressButton={() => commit(redeemSelectedVoucher())}
    />
  );
}
