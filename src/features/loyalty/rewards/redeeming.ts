import { Analytic } from '@/analytics/Analytic';
import { isRecord, isSuccess } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { aside, briefly, logFailure, once, showPopup } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import type { RewardItem } from '@/store/rewardRecords';
import type { Bilingual } from '@/store/shapes';
import { removeAllReward } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { ERROR_REDEEM_SPECIAL_EVENT, FILTER_BY_SPENT } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { getRewardDetail, getRewardList, loadBalance, redeemReward, type RedeemAnswer } from '../actions';
import { knownCoins } from '../coins';
import { fetchNewestMovements, hasMoved } from '../history/movements';
import { expiredPopup, showPopupBuyPackages } from './popups';
import { forgetRewardPromo } from './promo';
import { rewardEventParams } from './reports';
import { getValueButton, lacksPackage } from './rules';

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

const redeem = ({ packageId, kcoin }: RewardItem): Thunk<RedeemAnswer> =>
  once({
    deed: `redeem:${packageId}`,
    outlivesApp: true,
    async act(dispatch) {
      const answer = await dispatch(redeemReward({ body: { package_id: packageId }, isShowDefaultErrorPopup: false }));
      if (!isSuccess(answer)) throw answer;
      return answer;
    },
    look: fetchNewestMovements(),
    history: 'kCoin',
    goesUnseen: true,
    resultOf: (before, now) =>
      hasMoved(FILTER_BY_SPENT, Number(kcoin), before, now) ? ({ status: 1 } as RedeemAnswer) : undefined,
  });

/** Run it with `commit`. It rejects with any refusal that has no popup of its own. */
export const checkValidationRedeem =
  (reward: RewardItem): Thunk =>
  async (dispatch, getState) => {
    const { profile } = getState();
    if (reward.isSpecialEvent && lacksPackage(getState())) return dispatch(showPopupBuyPackages(reward));

    Analytic.onClickConfirmRedeemLoyaltyReward(rewardEventParams(reward, profile.languagePreference));
    let data: RedeemAnswer['data'];
    try {
      ({ data } = await dispatch(redeem(reward)));
    } catch (failure) {
      if (!isRecord(failure) || failure.status_code !== ERROR_REDEEM_SPECIAL_EVENT) throw failure;
      return dispatch(showPopupBuyPackages(reward));
    }

    forgetRewardPromo(reward).catch(logFailure);
    dispatch(loadBalance()).catch(logFailure);
    dispatch(removeAllReward());
    void dispatch(aside(getRewardList()));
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

const lookAgain = ({ packageId }: RewardItem): Thunk<RewardItem | undefined> =>
  underCover(async dispatch => {
    const [answer] = await Promise.all([
      dispatch(briefly(getRewardDetail({ package_id: packageId }))),
      dispatch(briefly(loadBalance())),
    ]);
    return answer?.data;
  });

/** After a refusal it resolves with the reward as it is now, if that or the balance tells the user why. */
export const redeemOrTellWhy =
  (reward: RewardItem): Thunk<RewardItem | undefined> =>
  async (dispatch, getState) => {
    const [, failure] = await handleAsync(dispatch(checkValidationRedeem(reward)));
    if (!failure) return undefined;
    const now = mayHaveArrived(failure) ? undefined : await dispatch(lookAgain(reward));
    if (now && getValueButton(now, knownCoins(getState()))) {
      return { ...reward, isAvailable: now.isAvailable, isBought: now.isBought };
    }
    const expired = expiredPopup(reward.expiredDate, failure, getState().profile.languagePreference);
    if (!expired) throw failure;
    dispatch(showPopup({ ...expired, cause: 'redeeming a reward', failure }));
    return undefined;
  };
