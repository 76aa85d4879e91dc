import { underCover } from '@/api/underCover';
import { aside, briefly, showPopup, UNSETTLED, type TitledPopup } from '@/components';
import { getRewardDetail, getRewardList } from '@/features/loyalty/actions';
import { expiredPopup } from '@/features/loyalty/rewards/popups';
import { showSystemAlert } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RewardItem } from '@/store/rewardRecords';
import { removeAllReward } from '@/store/slices/loyalty';
import {
  setSelectedVoucher,
  setUnusedRewardVoucherState,
  setUsedRewardVoucherState,
  type RewardVoucher,
} from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { redeemRewardAdsora } from '../actions';
import { loadVoucherPage, rewardError } from '../redeem/steps';
import { fetchVoucher, showUsed, usingUp } from '../redeem/usingUp';

export const loadOutletReward =
  (package_id?: string | number): Thunk<RewardItem | undefined> =>
  async dispatch =>
    (await dispatch(underCover(getRewardDetail({ package_id })))).data;

export const chooseFirst: TitledPopup = {
  title: 'popup.title.chooseVoucher',
  desc: 'popup.desc.chooseVoucher',
  leftButtonTitle: 'button.checkMyReward',
  onPressLeft: () => AppRouteNavigate('REWARD'),
};

/**
 * Resolves with the used voucher once the outlet has taken it, else with nothing, after a popup. The cashier sees when an
 * earlier use was, since nothing else tells the two apart.
 */
const handIn =
  (outlet_code: string, refused: TitledPopup): Thunk<RewardVoucher | undefined> =>
  async (dispatch, getState) => {
    const { selected } = getState().voucher;
    if (!selected) return void dispatch(showPopup(chooseFirst));

    const body = { coupon_code: selected.voucher, outlet_code };
    const hand: Thunk<RewardVoucher> = async dispatch => {
      await dispatch(redeemRewardAdsora({ body, isShowDefaultErrorPopup: false }));
      return { ...selected, is_redeem: true, redeem_at: new Date().toISOString() };
    };
    try {
      const used = await dispatch(
        usingUp(
          selected,
          () => hand,
          taken => taken,
        ),
      );
      dispatch(setSelectedVoucher(used));
      return used;
    } catch (failure) {
      if (failure === UNSETTLED) return;
      const held = await dispatch(underCover(briefly(fetchVoucher(selected))));
      if (held?.redeem_at) return void (await dispatch(showUsed(held)));
      const expired = expiredPopup(selected.expired_at, failure, getState().profile.languagePreference);
      dispatch(showPopup({ ...(expired ?? refused), cause: 'voucher at an outlet', failure }));
    }
  };

/** Both resolve with whether the voucher was taken. */
export const redeemByTypedCode =
  (outletCode: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const voucher = await dispatch(
      handIn(outletCode, {
        title: 'loyalty.adsora.modal.errorTitle',
        desc: 'loyalty.adsora.modal.errorDesc',
        leftButtonTitle: 'button.tryAgain',
      }),
    );
    if (!voucher) return false;

    void dispatch(aside(getRewardList()));
    dispatch(removeAllReward());
    const { usedRewardVoucherState: used, unusedRewardVoucherState: unused } = getState().voucher;
    dispatch(setUsedRewardVoucherState({ data: [...used.data, voucher] }));
    dispatch(setUnusedRewardVoucherState({ data: unused.data.filter(held => held.voucher !== voucher.voucher) }));
    void dispatch(aside(loadVoucherPage(true)));
    dispatch(
      showPopup({
        type: 'voucher',
        title: 'popup.title.successRedeemAdsora',
        desc: 'popup.desc.successRedeemAdsora',
        leftButtonTitle: 'button.okay',
      }),
    );
    return true;
  };

export const redeemByScan =
  (outletCode: string): Thunk<boolean> =>
  async dispatch => {
    const voucher = await dispatch(handIn(outletCode, { ...rewardError, leftButtonTitle: 'button.tryagain' }));
    if (voucher) showSystemAlert('sukses');
    return !!voucher;
  };
