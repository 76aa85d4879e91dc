import { getOrderDetail } from '@/features/orders/actions';
import { mappingOrderDetail, mappingOrderDetailProductMsisdn } from '@/features/orders/rebuiltDraft';
import { hasBeenGrantedSim } from '@/features/orders/simRequestStatus';
import { takeUpLatePayment } from '@/features/payment/paidCheck';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { ACC_PAID, EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants';
import { getStatusPaymentSuccess } from '@/utils/orderStatus';

/** The order of a SIM that is not active yet: of the first one, or of the one requested in its place. */
export const loadSimOrder = (): Thunk<OrderDetail> => async (dispatch, getState) => {
  const order_type = hasBeenGrantedSim(getState()) ? 'request_sim' : '';
  const detail = await dispatch(getOrderDetail({ headers: { order_type } }));
  if (getState().profile.accountStatus !== ACC_PAID || getStatusPaymentSuccess(detail)) return detail;
  // A newer order was made before the money came. Only the paid one leads to the parcel and the activation.
  return (await dispatch(takeUpLatePayment())) ?? detail;
};

/** Resolves without one where the server has none. */
export const findSimOrder = (): Thunk<OrderDetail | null> => async dispatch => {
  try {
    return await dispatch(loadSimOrder());
  } catch (failure) {
    if (failure === EXPIRED_ORDER || failure === NO_TRANSACTION) return null;
    throw failure;
  }
};

/** So that the join journey can resume the held order. */
export const resumeDraft = (): Thunk => async (dispatch, getState) => {
  const state = getState();
  const rebuild = state.order.detail?.shipping_fee === null ? mappingOrderDetailProductMsisdn : mappingOrderDetail;
  dispatch(setOrder(rebuild(state)));
};
