import { moderateScale, showPopup } from '@/components';
import { readRewardPromo, type RewardPromo } from '@/features/loyalty/rewards/promo';
import { holdsPackage } from '@/features/loyalty/rewards/rules';
import type { RootState, Thunk } from '@/store/types';
import { isUpToDate } from '@/store/upToDate';
import { setRewardPromoAfterVodazo } from '@/utils/storage';
import { navigateToRewardDetail } from './exits';

/** Once the line has the package, without which the reward is refused. */
export const offerRewardPromo =
  (promo: RewardPromo): Thunk =>
  async dispatch => {
    const { packageId } = promo;
    if (!packageId || typeof packageId !== 'string') return;
    dispatch(
      showPopup({
        variant: 2,
        imageType: 'img-popup-get-voucher-promo',
        imageStyle: { width: moderateScale(152), height: moderateScale(152), marginTop: moderateScale(8) },
        title: 'loyalty.modal.redeemVodazoVoucherPromo.title',
        desc: 'loyalty.modal.redeemVodazoVoucherPromo.desc',
        leftButtonTitle: 'loyalty.modal.redeemVodazoVoucherPromo.button',
        onPressLeft: () => navigateToRewardDetail(packageId),
      }),
    );
    await setRewardPromoAfterVodazo({ ...promo, isOffered: true });
  };

export const hasBoughtPackage = (state: RootState) =>
  state.paymentChanges.count > 0 && isUpToDate(state, 'quota') && holdsPackage(state.planRemaining.totalQuota);

/** For whoever has left the result before the package was there. */
export const offerMissedRewardPromo = (): Thunk => async (dispatch, getState, visit) => {
  const promo = await readRewardPromo();
  if (!promo.isOffered && visit.isHere() && !getState().popup.isShow) await dispatch(offerRewardPromo(promo));
};
