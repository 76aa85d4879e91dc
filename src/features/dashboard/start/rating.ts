import { Analytic } from '@/analytics/Analytic';
import { CONST } from '@/config/CONST';
import { getProfile, postRatingStatus } from '@/features/account/actions';
import { isSuccessInAppReview } from '@/features/rating/inAppReview';
import { ratingPopup } from '@/features/rating/ratingPopup';
import { showAtHome } from '@/features/settings/atHome';
import { openLink } from '@/libraries';
import type { OrderDetail } from '@/store/slices/order';
import { setIsRated } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { getStatusBssOrderId, getStatusPaymentSuccess } from '@/utils/orderStatus';
import { getBSSIdRatedFromLocalStorage, setBSSIdRatedToLocalStorage } from '@/utils/storage';
import { getBooleanValue, handleAsync } from '@/utils/values';

async function popUpRatingHandler(opensStore: boolean) {
  Analytic.onRatingPopupOpen();
  if (opensStore) await handleAsync(openLink(CONST.url.store));
  await handleAsync(store.dispatch(getProfile()));
}

const askToRate: Thunk = async dispatch => dispatch(ratingPopup(popUpRatingHandler));

const rateApp =
  (order: OrderDetail, isUserNotRated: boolean): Thunk =>
  async (dispatch, _, visit) => {
    if (!visit.isHere()) return;
    const markHandled = () => setBSSIdRatedToLocalStorage(String(order.bss_order_id));
    if (await isSuccessInAppReview()) return void (await markHandled());
    if (!isUserNotRated) return;

    dispatch(setIsRated(true));
    await dispatch(postRatingStatus({ body: { transaction_id: order.id ?? '' } }));
    await markHandled();
    await dispatch(showAtHome('rating', askToRate));
  };

/** Asks for a rating once after the purchase of a special package, at a time when the user is here. */
export const validateSpecialPackage = (): Thunk => async (dispatch, getState, visit) => {
  const { profile, order } = getState();
  const { detail } = order;
  if (!detail || !profile.isActivated || !getStatusPaymentSuccess(detail)) return;
  if (!getStatusBssOrderId(detail) || !detail.items?.some(item => getBooleanValue(item.is_special_package))) return;
  if ((await getBSSIdRatedFromLocalStorage()) === String(detail.bss_order_id) || !visit.isHere()) return;
  void dispatch(showAtHome('rating', rateApp(detail, profile.isRatedApp === false)));
};
