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
import { getRewardList, redeemReward, reloadBalance, type RedeemAnswer } from '../actions';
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

const BALANCE_WAIT = 8000;

/** The coins may have left although the answer was lost. Told to try again, the member would pay twice. */
const wasCharged =
  (price: number, balanceBefore = NaN): Thunk<boolean> =>
  async (dispatch, getState) => {
    dispatch(setLoading(true));
    await new Promise(resolve => {
      const timer = setTimeout(resolve, BALANCE_WAIT);
      void dispatch(reloadBalance())
        .then(resolve)
        .finally(() => clearTimeout(timer));
    });
    dispatch(setLoading(false));
    return price > 0 && getState().loyalty.profile?.kcoin === balanceBefore - price;
  };

const redeem =
  ({ packageId, kcoin }: RewardItem): Thunk<Partial<RedeemAnswer>> =>
  async (dispatch, getState) => {
    const balance = getState().loyalty.profile?.kcoin;
    try {
      const answer = await dispatch(redeemReward({ body: { package_id: packageId } }));
      void dispatch(reloadBalance());
      return answer;
    } catch (failure) {
      if (await dispatch(wasCharged(Number(kcoin), balance))) return { status: 1 };
      throw failure;
    }
  };

/** Run it with `commit`. It rejects with any refusal that has no popup of its own. */
export const checkValidationRedeem =
  (reward: RewardItem): Thunk =>
  async (dispatch, getState) => {
    const { planRemaining, profile } = getState();
    if (reward.isSpecialEvent && lacksPackage(planRemaining.totalQuota)) return dispatch(showPopupBuyPackages(reward));

    Analytic.onClickConfirmRedeemLoyaltyReward(rewardEventParams(reward, profile.languagePreference));
    const answer = await dispatch(redeem(reward));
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
