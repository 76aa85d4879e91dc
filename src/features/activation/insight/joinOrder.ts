import { getOrderDetail } from '@/features/orders/actions';
import { mappingOrderDetail, mappingOrderDetailProductMsisdn } from '@/features/orders/rebuiltDraft';
import { hasBeenGrantedSim } from '@/features/orders/simRequestStatus';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants';

/** The order of a SIM that is not active yet: of the first one, or of the one requested in its place. */
export const loadSimOrder = (): Thunk<OrderDetail> => (dispatch, getState) => {
  const order_type = hasBeenGrantedSim(getState()) ? 'request_sim' : '';
  return dispatch(getOrderDetail({ headers: { order_type } }));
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
