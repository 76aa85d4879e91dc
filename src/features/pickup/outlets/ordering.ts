import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { API } from '@/api/API';
import { underCover } from '@/api/underCover';
import { showFailure, showNotice, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { placeOrder, postSimPickupOrder, type CreateOperation } from '@/features/orders/placing/placeOrder';
import { isHandled, refusalCode } from '@/features/payment/failures';
import { placeJoinOrder } from '@/features/payment/join/catalogue';
import { replaceOrder } from '@/features/payment/recreation';
import { orderCard } from '@/features/simRequest/cardOrder';
import { AppRoutePush } from '@/navigation/reference';
import { clearOrderVoucher, setOrderPickup } from '@/store/slices/order';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { getStatusAccountExpired } from '@/utils/orderStatus';
import { outletReport } from './rules';

const OUT_OF_STOCK = '21';

/** Writes the chosen outlet into the draft and runs `order`, unless the account has expired. */
export const confirmOutlet =
  (order: Thunk<unknown>): Thunk<unknown> =>
  async (dispatch, getState) => {
    const outlet = getState().location.pickupLocation;
    const profile = await dispatch(underCover(getProfile()));
    const report = outletReport(outlet);
    void Analytic.onSubmitPickupPoint(report);
    void insider.onpressPickUpStore({ name: outlet.name, brand: report.store_brand });
    if (getStatusAccountExpired(profile)) return dispatch(expiredOrderHandler());
    dispatch(setOrderPickup(outlet));
    return dispatch(order);
  };

/** In silence: its popup would report a failure of an order that then succeeds. */
export const releaseVoucher =
  (voucher_code: string): Thunk =>
  async () => {
    await API.voucherRemove({ body: { voucher_code }, isShowDefaultErrorPopup: false }).catch(doNothing);
  };

/**
 * For a new way to get the SIM card, whose order carries no voucher: the payment page tells of it, and offers it again. The
 * draft keeps the voucher until the order was made, which may take more than one try.
 */
export const takeVoucherOff =
  (voucher_code?: string): Thunk =>
  async dispatch => {
    dispatch(clearOrderVoucher());
    if (voucher_code) dispatch(showNotice('voucherTakenOff', { type: 'reminder' }));
  };

export const placeJoinPickup = (): Thunk => async (dispatch, getState) => {
  const voucher_code = getState().order.draft.voucher?.data?.voucher_code;
  if (voucher_code) await dispatch(underCover(releaseVoucher(voucher_code)));
  await dispatch(replaceOrder({ create: placeJoinOrder('joinPickup', { fields: { voucher_code: null } }) }));
  await dispatch(takeVoucherOff(voucher_code));
};

export const explainPickupFailure =
  (failure: unknown, hideMap: () => void): Thunk =>
  async dispatch => {
    if (refusalCode(failure) === OUT_OF_STOCK) {
      hideMap();
      dispatch(showNotice('outOfStock'));
    } else if (!isHandled(failure)) {
      dispatch(showFailure('order of a SIM for pickup', failure));
    }
  };

export const orderJoinPickup = (): Thunk => async (dispatch, getState, visit) => {
  await dispatch(placeJoinPickup());
  const { referral, order } = getState();
  const withBonus = Boolean(referral.code || order.draft.price?.bonus);
  const params = referral.code && referral.benefitType === '1' ? undefined : { withBonus };
  if (visit.isHere()) AppRoutePush('PAYMENTIJOIN', params);
};

export const askForSimPickup = (place: string | undefined, onConfirm: () => void) =>
  showPopup({
    type: 'pinpoint-changesim',
    title: 'requestSimCard.popup.mapConfirmation.title',
    desc: 'requestSimCard.popup.mapConfirmation.desc',
    descParams: { place: place ?? '' },
    leftButtonTitle: 'requestSimCard.popup.mapConfirmation.buttonConfirm',
    rightButtonTitle: 'requestSimCard.popup.mapConfirmation.buttonCancel',
    onPressLeft: onConfirm,
    onPressRight: doNothing,
  });

export const orderSimPickup = () =>
  orderCard(async dispatch => {
    let amount = 0;
    const post: CreateOperation = payload => async dispatch => {
      const answer = await dispatch(postSimPickupOrder(payload));
      amount = Number(answer && answer.data?.payment_amount);
      return answer;
    };
    const orderId = await dispatch(placeOrder('simPickup', { post }));
    return { orderId, isDue: amount > 0 };
  });
