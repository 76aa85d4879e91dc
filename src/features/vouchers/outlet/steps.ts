import { logFailure, showPopup } from '@/components';
import { getRewardDetail, getRewardList } from '@/features/loyalty/actions';
import { showSystemAlert } from '@/libraries';
import type { RewardItem } from '@/store/rewardRecords';
import { removeAllReward } from '@/store/slices/loyalty';
import { setLoading } from '@/store/slices/modal';
import { setUnusedRewardVoucherState, setUsedRewardVoucherState, type RewardVoucher } from '@/store/slices/voucher';
import type { Thunk } from '@/store/types';
import { redeemRewardAdsora } from '../actions';
import { loadVoucherPage, rewardError } from '../redeem/steps';

export const loadOutletReward =
  (package_id?: string | number): Thunk<RewardItem | undefined> =>
  async dispatch => {
    dispatch(setLoading(true));
    const answer = await dispatch(getRewardDetail({ package_id })).catch(() => undefined);
    dispatch(setLoading(false));
    return answer?.isSuccess ? answer.data : undefined;
  };

/** Resolves with the voucher once the outlet has taken it, else with nothing. */
const handIn =
  (outlet_code: string): Thunk<RewardVoucher | undefined> =>
  async (dispatch, getState) => {
    const { selected } = getState().voucher;
    if (!selected) return;
    return dispatch(redeemRewardAdsora({ body: { coupon_code: selected.voucher ?? '', outlet_code } })).then(
      () => selected,
      () => undefined,
    );
  };

/** Both resolve with whether the voucher was taken. */
export const redeemByTypedCode =
  (outletCode: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    const voucher = await dispatch(handIn(outletCode));
    if (!voucher) {
      const words = { title: 'loyalty.adsora.modal.errorTitle', desc: 'loyalty.adsora.modal.errorDesc' };
      dispatch(showPopup({ ...words, leftButtonTitle: 'button.tryAgain' }));
      return false;
    }

    dispatch(getRewardList()).catch(logFailure);
    dispatch(removeAllReward());
    const { usedRewardVoucherState: used, unusedRewardVoucherState: unused } = getState().voucher;
    dispatch(setUsedRewardVoucherState({ data: [...used.data, { ...voucher, is_redeem: true }] }));
    dispatch(setUnusedRewardVoucherState({ data: unused.data.filter(held => held.package_id !== voucher.package_id) }));
    await dispatch(loadVoucherPage(true)).catch(logFailure);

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
    const voucher = await dispatch(handIn(outletCode));
    if (voucher) showSystemAlert('sukses');
    else dispatch(showPopup({ ...rewardError, leftButtonTitle: 'button.tryagain' }));
    return !!voucher;
  };
