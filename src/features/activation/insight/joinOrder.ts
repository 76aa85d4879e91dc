import { getOrderDetail } from '@/features/orders/actions';
import { mappingOrderDetail, mappingOrderDetailProductMsisdn } from '@/features/orders/rebuiltDraft';
import { hasBeenGrantedSim } from '@/features/orders/simRequestStatus';
import { passOnPayments } from '@/features/payment/openPayments';
import { takeUpPaidOrder } from '@/features/payment/paidCheck';
import { AppRouteReset } from '@/navigation/reference';
import type { RouteEntry } from '@/navigation/routes';
import { clearCart, clearOrderIdSelected, setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { ACC_PAID, EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants';
import { getStatusPaymentSuccess } from '@/utils/orderStatus';
import { handleAsync } from '@/utils/values';

const isGone = (failure: unknown) => failure === EXPIRED_ORDER || failure === NO_TRANSACTION;

/** The order of a SIM that is not active yet: of the first one, or of the one requested in its place. */
export const loadSimOrder = (): Thunk<OrderDetail> => async (dispatch, getState) => {
  const order_type = hasBeenGrantedSim(getState()) ? 'request_sim' : '';
  const [detail, failure] = await handleAsync(dispatch(getOrderDetail({ headers: { order_type } })));
  const isPaid = getState().profile.accountStatus === ACC_PAID;
  if (isPaid && (failure ? isGone(failure) : !getStatusPaymentSuccess(detail))) {
    // The money has come for another order. Only that one leads to the parcel and the activation.
    const paid = await dispatch(takeUpPaidOrder(order_type));
    if (paid) return paid;
  }
  if (!detail) throw failure;
  return detail;
};

/** Resolves without one where the server has none. */
export const findSimOrder = (): Thunk<OrderDetail | null> => async dispatch => {
  try {
    return await dispatch(loadSimOrder());
  } catch (failure) {
    if (isGone(failure)) return null;
    throw failure;
  }
};

/**
 * Lets the step ask for the newest order, not for the selected one: the server may have made another since, whose answer nobody
 * has seen. What can still pay one that was placed before pays for that too.
 */
export const findingNewest =
  <Found extends OrderDetail | null>(find: Thunk<Found>): Thunk<Found> =>
  async (dispatch, getState) => {
    dispatch(clearOrderIdSelected());
    const newest = await dispatch(find);
    for (const { orderId } of getState().payment.placed) {
      if (orderId && newest) await dispatch(passOnPayments(orderId, newest.order_id));
    }
    return newest;
  };

/** So that the join journey can resume the held order. */
export const resumeDraft = (): Thunk => async (dispatch, getState) => {
  const state = getState();
  const rebuild = state.order.detail?.shipping_fee === null ? mappingOrderDetailProductMsisdn : mappingOrderDetail;
  dispatch(setOrder(rebuild(state)));
};

/** Opens the journey at the held order. The pages that a newcomer has come through lie beneath. */
export const resumeJourney =
  (...pages: RouteEntry[]): Thunk =>
  async dispatch => {
    // It may hold what was ticked on an earlier way, and never ordered.
    dispatch(clearCart());
    await dispatch(resumeDraft());
    // Begun anew, the page of packages would empty the draft.
    const packages: RouteEntry = {
      name: 'CHOOSEPACKAGE',
      params: { isSelectBundle: true, isNotShowingPopupReferral: true },
    };
    AppRouteReset({ routes: [{ name: 'DASHBOARDIJOIN' }, packages, ...pages] });
  };
