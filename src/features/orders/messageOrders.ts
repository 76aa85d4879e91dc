/*
 * Loads the order or gift that an inbox entry is about, stores it and hands it to the caller.
 * Fetching is separate from storing, so a failed request leaves the store as it was. In the
 * covered mode failures are shown to the user here; otherwise the caller gets them as they are.
 */
import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showFailure, showingFailure, showNotice } from '@/components';
import { setSelectedNotificationTransaction } from '@/store/slices/notification';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants/orders';
import { detailOf, storeOrderDetail } from './actions';
import type { OrderDetailAnswer } from './records';

/** Stores nothing. Rejects with `EXPIRED_ORDER`, `NO_TRANSACTION` or the request's failure. */
export const fetchTransactionByNotif =
  (payload: RequestPayload): Thunk<OrderDetail> =>
  async () => {
    const answer = await API.notifPendingTrxDetail<OrderDetailAnswer>(payload);
    // A success without data counts as no transaction. A refusal that has a status passes this
    // line and is left to `detailOf`.
    if (!answer?.status || (isSuccess(answer) && !answer.data)) throw NO_TRANSACTION;
    return detailOf(answer);
  };

export const storeTransactionByNotif =
  (detail: OrderDetail): Thunk =>
  async dispatch => {
    // The order's id and the notification's selection are in place before the detail is stored,
    // and only that last step is awaited.
    dispatch(setOrder({ orderId: detail.order_id }));
    dispatch(setSelectedNotificationTransaction(detail));
    await dispatch(storeOrderDetail(detail));
  };

/** Rejects without a reason for a gift that the server doesn't know. */
const fetchGiftByNotif =
  (payload: RequestPayload): Thunk<OrderDetail> =>
  async () => {
    const answer = await API.getGiftTransactionByNotif<OrderDetailAnswer>(payload);
    return isSuccess(answer) && answer.data ? detailOf(answer) : Promise.reject();
  };

/** Opens what an inbox entry is about: the order with its `transaction_id`, or the gift with its `bss_order_id`. */
export function getTransactionByNotif(
  payload: { params: { transaction_id?: string | number; bss_order_id?: string } },
  isCovered = true,
): Thunk<OrderDetail> {
  // The gift wins when both ids are given. This only makes the thunk; the request starts when
  // `open` dispatches it.
  const fetchOrder = payload.params.bss_order_id ? fetchGiftByNotif(payload) : fetchTransactionByNotif(payload);
  const open: Thunk<OrderDetail> = async dispatch => {
    const detail = await dispatch(isCovered ? underCover(fetchOrder) : fetchOrder);
    await dispatch(storeTransactionByNotif(detail));
    return detail;
  };
  if (!isCovered) return open;
  return showingFailure(failure => {
    // An unknown gift rejects with undefined, so it ends without a message.
    if (failure === undefined) return undefined;
    return failure === EXPIRED_ORDER ? showNotice('expiredOrder') : showFailure('order of a message', failure);
  }, open);
}
