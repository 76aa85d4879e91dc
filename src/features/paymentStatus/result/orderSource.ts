import { fetchOrderDetail, storeOrderDetail } from '@/features/orders/actions';
import { isOrderOfGrantedSim } from '@/features/orders/simRequestStatus';
import { fetchTransactionByNotif, storeTransactionByNotif } from '@/features/orders/messageOrders';
import { setOrderIdSelected, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getPaymentConfirmationGift, setPaymentConfirmationGift } from '@/utils/storage';
import { isGiftOrRequestId, type Known, type OrderPlan, type OrderQuery } from './orderQuery';

/** Gathers what tells the order's kind, keeps "isGifting" in step with it, and answers what to ask. */
export const prepareQueries =
  (plan: (known: Known) => OrderPlan): Thunk<OrderQuery[]> =>
  async (dispatch, getState) => {
    const { order, notification } = getState();
    const record = notification.selectedNotificationTransaction;
    if (record) dispatch(setOrderIdSelected(record.order_id));

    const draftId = order.draft.orderId;
    const mark = await getPaymentConfirmationGift();
    // A reward's order has no draft, and no id before its first load.
    const orderId = draftId ?? order.orderIdSelected;
    const isOtherOrder = orderId ? !isGiftOrRequestId(orderId) : order.rewardPackage !== null;
    const { queries, marksGift } = plan({
      held: order.detail,
      record,
      draftId,
      hasGiftMark: Boolean(mark) && !isOtherOrder,
      isSimRequest: isOrderOfGrantedSim(getState(), record?.order_id ?? order.orderIdSelected),
    });

    const newMark = isOtherOrder ? '' : (marksGift && draftId) || (mark ?? '');
    if (newMark !== (mark ?? '')) await setPaymentConfirmationGift(newMark).catch(() => {});
    return queries;
  };

/** The selected order, unless the caller names one. */
export const fetchQueriedOrder =
  (query: OrderQuery, orderId?: string): Thunk<OrderDetail> =>
  async (dispatch, getState) => {
    if (query.source === 'record') return query.record;
    if (query.source === 'notification') {
      return dispatch(fetchTransactionByNotif({ params: { transaction_id: query.transactionId } }));
    }
    const order_id = orderId ?? getState().order.orderIdSelected;
    const headers = { ...query.headers, ...(order_id && { order_id }) };
    return dispatch(fetchOrderDetail({ headers }));
  };

export const storeQueriedOrder = ({ source }: OrderQuery, order: OrderDetail) =>
  source === 'notification' ? storeTransactionByNotif(order) : storeOrderDetail(order);
