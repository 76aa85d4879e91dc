import { PAYMENT_PENDING } from '@/utils/constants';
import { openPayments } from './openPayments';
import { notePaidOrder, notePaymentChangeKnown, type PaymentChange } from './slices/paymentChanges';
import type { RootState, Thunk } from './types';

const CARRIED_OUT_WITHIN = 15 * 60_000;

const unpaidLists: Partial<Record<PaymentChange, (state: RootState) => string[]>> = {
  pendingPayments: ({ notification }) =>
    notification.notificationTransaction.data.filter(entry => !entry.isExpired).map(entry => entry.order_id),
  lastPurchases: ({ transaction }) =>
    transaction.lastThree.filter(({ status }) => status === PAYMENT_PENDING).map(({ orderId }) => orderId),
};

/** The orders that wait for their money by this record, without those that have turned out to be paid since. */
const unpaidIn = (state: RootState, change: PaymentChange) =>
  unpaidLists[change]?.(state).filter(orderId => !state.paymentChanges.orders[orderId]) ?? [];

/** What was begun from this phone, maybe in a wallet: no list may know of it yet. */
const begunOrders = (state: RootState) =>
  openPayments(state).flatMap(({ orderId }) => (state.paymentChanges.orders[orderId] ? [] : [orderId]));

/** By three newer purchases: the list of the last ones says nothing about it any more. */
const isPushedOut = ({ transaction, notification }: RootState, orderId: string) =>
  !transaction.lastThree.some(purchase => purchase.orderId === orderId) &&
  notification.notificationTransaction.data.some(entry => entry.order_id === orderId && !entry.isExpired);

export const hasPendingPayment = (state: RootState) => unpaidIn(state, 'pendingPayments').length > 0;

const unpaidOrders = (state: RootState) => [
  ...new Set([...unpaidIn(state, 'pendingPayments'), ...unpaidIn(state, 'lastPurchases'), ...begunOrders(state)]),
];

/** Money may arrive at any time, and what it has paid for some minutes later. */
export const isPaymentAwaited = (state: RootState) =>
  unpaidOrders(state).length > 0 ||
  Object.values(state.paymentChanges.orders).some(
    ({ stage, since }) => stage === 'paid' && since + CARRIED_OUT_WITHIN > Date.now(),
  );

/** Whether the stored record was asked for after the last payment. */
export const isUpToDate = ({ paymentChanges: { count, known } }: RootState, change: PaymentChange) =>
  known[change] === count;

/** Every request for what a payment changes runs in this. An order that its answer no longer calls unpaid counts as paid. */
export const keepingUp =
  <Result>(change: PaymentChange, request: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState) => {
    const { count } = getState().paymentChanges;
    const since = Date.now();
    const before = unpaidLists[change] ? unpaidOrders(getState()) : [];
    const result = await dispatch(request);

    dispatch(notePaymentChangeKnown({ change, count, since }));
    const after = unpaidIn(getState(), change);
    for (const orderId of before) {
      if (after.includes(orderId) || isPushedOut(getState(), orderId)) continue;
      dispatch(notePaidOrder({ orderId, stage: 'paid', since: Date.now(), toldBy: change }));
    }
    return result;
  };
