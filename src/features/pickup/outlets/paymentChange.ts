import { underCover } from '@/api/underCover';
import { showNotice } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { hasOrderedNewSim } from '@/features/orders/simRequestStatus';
import { fetchChangePaymentMethod } from '@/features/payment/orderSteps';
import { openPaymentResult } from '@/features/payment/paidCheck';
import { AppRoutePush, AppRouteReset } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { setOrderIdSelected } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_INDOMARET_MAINTENANCE } from '@/utils/constants';
import { getStatusOrderGift } from '@/utils/orderStatus';

export const canChangePayment = (state: RootState) =>
  !getStatusOrderGift(state.order.detail) && !hasOrderedNewSim(state);

export const refreshShownOrder = (): Thunk<unknown> => (dispatch, getState) => {
  const order_id = getState().order.detail?.order_id;
  return dispatch(getOrderDetail(order_id ? { headers: { order_id } } : undefined));
};

const selectShownOrder = (): Thunk => async (dispatch, getState) => {
  const orderId = getState().order.detail?.order_id;
  if (orderId) dispatch(setOrderIdSelected(orderId));
};

export const askForIndomaret = (onConfirm: () => void) =>
  showNotice('changePaymentIndomaret', {
    type: 'reminder',
    leftButtonTitle: 'popup.button.sure',
    rightButtonTitle: 'popup.button.notYet',
    onPressLeft: onConfirm,
    onPressRight: doNothing,
  });

export const changeToIndomaret = (): Thunk => async (dispatch, getState, visit) => {
  const change = await dispatch(underCover(fetchChangePaymentMethod({ payment_type: 'minimarket' })));
  await dispatch(selectShownOrder());
  if (!visit.isHere()) return;
  if (change === PAYMENT_INDOMARET_MAINTENANCE)
    AppRouteReset({ routes: [{ name: 'PAYMENTMAINTENANCE', params: { type: change } }] });
  else openPaymentResult({ from: getState().profile.isActivated ? 'PAYMENTVODAZO' : 'PAYMENTIJOIN' });
};

export const openOtherMethods = (): Thunk => async (dispatch, getState, visit) => {
  const { isActivated } = getState().profile;
  if (isActivated) await dispatch(selectShownOrder());
  const params = { isChangePaymentMethod: true };
  if (!visit.isHere()) return;
  if (isActivated) AppRoutePush('PAYMENTVODAZO', params);
  else AppRoutePush('PAYMENTIJOIN', params);
};
