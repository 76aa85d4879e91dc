import { briefly, showPopup } from '@/components';
import { notePlacedOrder } from '@/store/slices/payment';
import type { Thunk } from '@/store/types';
import { isRefusal, isVoucherRefusal, PAYMENT_NOT_SENT } from './failures';
import { askWhetherPaid, currentOrderId, orderTypeForPaidCheck } from './paidCheck';
import { earlierPaymentPopup } from './popups';

/**
 * The server may refuse an order because another device has ordered since. Once that one is noted, the next press makes this
 * one anew. Whoever has paid for it there may have bought the same, and reads of it before.
 */
export const noteNewerOrder =
  (failure: unknown): Thunk =>
  async (dispatch, getState) => {
    const state = getState();
    const { placed } = state.payment;
    const orderId = currentOrderId(state);
    const orderType = orderTypeForPaidCheck(state);
    // Of what friends ask for, no order replaces another.
    if (!isRefusal(failure) || isVoucherRefusal(failure) || !orderId || orderType === 'request_gift') return;

    const found = await dispatch(briefly(() => askWhetherPaid({ orderType })));
    const newest = found?.detail;
    const own = placed.findLast(order => order.orderId === orderId);
    const isKnown = own && placed.some(order => order.orderId === newest?.order_id);
    if (!newest || newest.order_id === orderId || isKnown) return;

    const shelf = own?.shelf ?? orderType ?? 'basket';
    const note = () => {
      // One from an earlier run of the app is not known as placed yet.
      if (!own) dispatch(notePlacedOrder({ shelf, orderId }));
      dispatch(notePlacedOrder({ shelf, orderId: newest.order_id }));
    };
    if (found?.verdict !== 'paid') return note();
    dispatch(showPopup(earlierPaymentPopup([newest], note)));
    throw PAYMENT_NOT_SENT;
  };
