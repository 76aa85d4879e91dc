import { isServersOwn } from '@/api/failures';
import { briefly, showPopup } from '@/components';
import { notePlacedOrder } from '@/store/slices/payment';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import {
  getStatusAutoRenewal,
  getStatusIsRewardMonthversary,
  getStatusPendingPayment,
  getStatusVoucherReferral,
} from '@/utils/orderStatus';
import { isVoucherRefusal, PAYMENT_NOT_SENT } from './failures';
import { askWhetherPaid, currentOrderId, orderTypeForPaidCheck } from './paidCheck';
import { earlierPaymentPopup } from './popups';

/** A purchase, a subscription and a reward replace only their like, but the server names the newest of them all. */
const mayReplace = (newer: OrderDetail, order?: OrderDetail) =>
  [getStatusAutoRenewal, getStatusVoucherReferral, getStatusIsRewardMonthversary].every(
    isSo => isSo(newer) === isSo(order),
  );

/**
 * The server may refuse an order because another device has ordered since. Once that one is noted, the next press makes this
 * one anew. Whoever has paid for it there may have bought the same, and reads of it before. `found` is the refused order, where
 * it has been asked for since.
 */
export const noteNewerOrder =
  (failure: unknown, found?: OrderDetail): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const { placed } = state.payment;
    const orderId = currentOrderId(state);
    const orderType = orderTypeForPaidCheck(state);
    const order = found ?? state.order.detail ?? undefined;
    // Gifts that friends ask for don't replace each other, and no order replaces one that waits for its money.
    const isReplaceable = orderType !== 'request_gift' && !getStatusPendingPayment(order);
    if (!isServersOwn(failure) || isVoucherRefusal(failure) || !orderId || !isReplaceable) return;

    const own = placed.findLast(order => order.orderId === orderId);
    const shelf = own?.shelf ?? orderType ?? 'basket';
    const note = (newer: OrderDetail) => {
      // An order from an earlier run of the app is not known as placed yet.
      if (!own) dispatch(notePlacedOrder({ shelf, orderId }));
      dispatch(notePlacedOrder({ shelf, orderId: newer.order_id }));
    };

    async function findPaid() {
      const { verdict, detail: newest } = await askWhetherPaid({ orderType });
      // What the user has ordered since is newer still.
      if (getState().payment.placed !== placed) return undefined;
      const isKnown = own && placed.some(order => order.orderId === newest?.order_id);
      if (!newest || newest.order_id === orderId || isKnown || !mayReplace(newest, order)) return undefined;
      if (verdict === 'paid') return newest;
      return note(newest);
    }
    // An answer that comes later is still noted for the next press.
    const paid = await dispatch(briefly(findPaid));
    if (!paid) return;
    dispatch(showPopup(earlierPaymentPopup([paid], () => note(paid))));
    throw PAYMENT_NOT_SENT;
  };
