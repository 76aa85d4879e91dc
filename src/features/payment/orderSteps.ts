import { showFailure, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { postReserveStockNonTelco } from '@/features/catalogue/goods/actions';
import { changePaymentMethod, getOrderDetail } from '@/features/orders/actions';
import { hasAmount } from '@/features/orders/amounts';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { AppRouteReset } from '@/navigation/reference';
import { clearOrderDetail, type OrderDetail } from '@/store/slices/order';
import { noteMethodChange } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import {
  EXPIRED_ORDER,
  NO_TRANSACTION,
  NONTELCO_ERROR_STOCK,
  NONTELCO_OUT_OF_STOCK,
  NOT_PENDING_PAYMENT,
  PAYMENT_INDOMARET_MAINTENANCE,
} from '@/utils/constants';
import { getStatusAccountExpired, getStatusPaymentSuccess, isCalledFailed } from '@/utils/orderStatus';
import { channelOf } from './channels';
import { isHandled } from './failures';
import { findLatePayment, findPayment, stopIfAnyPaid, stopIfPaid, stopUnlessUnpaid, type Finding } from './paidCheck';
import { orderOnScreen, shownOrder } from './paymentRequest';
import { orderChangedPopup } from './popups';

/** A payment page's `getOrderDetail`: a paid order leads to the result page and rejects with `ORDER_PAID`. */
export const loadOrderToPay =
  (orderType?: string): Thunk<OrderDetail> =>
  async (dispatch, getState) => {
    let detail: OrderDetail;
    try {
      detail = await dispatch(getOrderDetail(orderType ? { headers: { order_type: orderType } } : undefined));
    } catch (failure) {
      const finding = failure === EXPIRED_ORDER ? await findPayment(getState()) : undefined;
      if (finding?.verdict === 'paid') await dispatch(stopUnlessUnpaid(finding));
      const { orderIdSelected, detail: held } = getState().order;
      if (orderIdSelected && held?.order_id !== orderIdSelected) dispatch(clearOrderDetail());
      throw failure;
    }
    if (!hasAmount(detail)) throw 'failed';
    const isPaid = getStatusPaymentSuccess(detail);
    const finding: Finding = isPaid ? { verdict: 'paid', detail } : await findLatePayment(getState());
    if (finding.verdict === 'paid') await dispatch(stopUnlessUnpaid(finding));
    return detail;
  };

/**
 * Fetches profile and order afresh. False when nothing is to be paid: the user has been shown why, or sees another order
 * or amount than before.
 */
export const isStillPayable =
  (orderType?: string): Thunk<boolean> =>
  async (dispatch, getState, visit) => {
    const shown = shownOrder(getState());
    if (!shown) return false;
    try {
      const profile = await dispatch(getProfile());
      const { isExpired, order_id, payment_amount } = await dispatch(loadOrderToPay(orderType));
      if (!getStatusAccountExpired(profile) && !isExpired) {
        if (order_id === shown.order_id && payment_amount === shown.payment_amount) return true;
        dispatch(showPopup(orderChangedPopup(payment_amount)));
        return false;
      }
      if (visit.isHere()) AppRouteReset({ routes: [{ name: 'DASHBOARDIJOIN', params: { accountExpired: true } }] });
    } catch (failure) {
      if (failure === NO_TRANSACTION) return true;
      if (failure === EXPIRED_ORDER) dispatch(expiredOrderHandler());
      else if (!isHandled(failure)) dispatch(showFailure('order to be paid', failure));
    }
    return false;
  };

/** For what is left of an order once its sold-out items have gone: the user agreed to pay for the whole. */
export const askToPayRest =
  (onPay: () => unknown): Thunk =>
  async (dispatch, getState) => {
    // The load may have a word to say about the voucher.
    if (getState().popup.isShow) return;
    dispatch(showPopup(orderChangedPopup(orderOnScreen(getState()).payment_amount, onPay)));
  };

/** Does nothing for an order without goods. Only the first line is reserved. */
export const reserveStockNonTelco = (): Thunk => async (dispatch, getState) => {
  const { order_id, isAvailNonTelco, dataNonTelco } = orderOnScreen(getState());
  if (!isAvailNonTelco) return;
  await dispatch(stopIfPaid());

  const { variant_id = '', merchandise_id = '' } = dataNonTelco?.[0]?.merchandise ?? {};
  const { isSoldout } = await dispatch(
    postReserveStockNonTelco({ body: { order_id, variant_id, merchandise_id } }),
  ).catch(() => Promise.reject(NONTELCO_ERROR_STOCK));
  if (isSoldout) throw NONTELCO_OUT_OF_STOCK;
};

export type MethodChange = 'changed' | typeof NOT_PENDING_PAYMENT | typeof PAYMENT_INDOMARET_MAINTENANCE;

/** A refusal rejects, after the generic popup. */
export const fetchChangePaymentMethod =
  (fields: { payment_type?: string } = {}): Thunk<MethodChange> =>
  async (dispatch, getState) => {
    // The change calls off the code that the order waits on, so nothing may stand in the way of a new one.
    await dispatch(stopIfAnyPaid());
    const order = orderOnScreen(getState());
    const { order_id, payment_type } = order;
    const former = channelOf(payment_type?.toLowerCase());
    const isPending = (former?.kind === 'code' || former?.kind === 'cashtag') && !isCalledFailed(order);
    if (!isPending || former.isFinal) return NOT_PENDING_PAYMENT;

    const noteChange = () => dispatch(noteMethodChange(Date.now()));
    noteChange();
    // Until the request has ended, the server may name the former number.
    const answer = await dispatch(
      changePaymentMethod({ body: { user_id: getState().profile.id, order_id, ...fields } }),
    ).finally(noteChange);
    return answer === PAYMENT_INDOMARET_MAINTENANCE ? answer : 'changed';
  };
