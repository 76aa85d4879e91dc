import { Analytic } from '@/analytics/Analytic';
import { isSuccess } from '@/api/answers';
import { logFailure } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import type { RewardItem } from '@/store/rewardRecords';
import type { Bilingual } from '@/store/shapes';
import { removeAllReward } from '@/store/slices/loyalty';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { ERROR_REDEEM_SPECIAL_EVENT } from '@/utils/constants';
import { getRewardList, redeemReward, reloadBalance } from '../actions';
import { showPopupBuyPackages } from './popups';
import { rewardEventParams } from './reports';
import { lacksPackage } from './rules';

export type RedeemSuccessParams = {
  reward: RewardItem;
  kCoin?: number;
  subItemTitle?: Partial<Bilingual>;
  voucherCode?: string;
  usageEndDate?: string;
  isFirstRedeem?: boolean;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    REDEEMSUCCESS: RedeemSuccessParams;
  }
}

/** Run it with `commit`. It rejects with any refusal that has no popup of its own. */
export const checkValidationRedeem =
  (reward: RewardItem): Thunk =>
  async (dispatch, getState) => {
    const { planRemaining, profile } = getState();
    if (reward.isSpecialEvent && lacksPackage(planRemaining.totalQuota)) return dispatch(showPopupBuyPackages(reward));

    Analytic.onClickConfirmRedeemLoyaltyReward(rewardEventParams(reward, profile.languagePreference));
    // Also after a failure: an answer that was lost may have cost coins.
    const answer = await dispatch(redeemReward({ body: { package_id: reward.packageId } })).finally(
      () => void dispatch(reloadBalance()),
    );
    if (!isSuccess(answer)) {
      if (answer?.status_code === ERROR_REDEEM_SPECIAL_EVENT) return dispatch(showPopupBuyPackages(reward));
      throw answer;
    }

    dispatch(setLoading(false));
    dispatch(removeAllReward());
    dispatch(getRewardList()).catch(logFailure);
    const { data } = answer;
    const params = {
      reward,
      kCoin: data?.kcoin,
      subItemTitle: data?.title,
      voucherCode: data?.voucher_code,
      usageEndDate: data?.usage_end_date,
      isFirstRedeem: data?.is_first_redeem,
    };
    AppRouteReset({ routes: [{ name: 'REDEEMSUCCESS', params }] });
  };
