import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import { detailOf, storeOrderDetail } from '@/features/orders/actions';
import type { OrderDetailAnswer } from '@/features/orders/records';
import { setSelectedNotificationTransaction } from '@/store/slices/notification';
import { setOrder, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { NO_TRANSACTION } from '@/utils/constants/orders';

/** Stores nothing. Rejects with `EXPIRED_ORDER`, `NO_TRANSACTION` or the request's failure. */
export const fetchTransactionByNotif =
  (payload: RequestPayload): Thunk<OrderDetail> =>
  async () => {
    const answer = await API.notifPendingTrxDetail<OrderDetailAnswer>(payload);
    if (!answer?.status || (isSuccess(answer) && !answer.data)) throw NO_TRANSACTION;
    return detailOf(answer);
  };

export const storeTransactionByNotif =
  (detail: OrderDetail): Thunk =>
  async dispatch => {
    dispatch(setOrder({ orderId: detail.order_id }));
    dispatch(setSelectedNotificationTransaction(detail));
    await dispatch(storeOrderDetail(detail));
  };
