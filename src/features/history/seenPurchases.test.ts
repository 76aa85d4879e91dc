import { startPaying } from '@test/paying';
import { resetStore } from '@test/resetStore';
import { noteOpenPayment } from '@/features/payment/openPayments';
import { openResultIfPaid } from '@/features/payment/paidCheck';
import { openPayments } from '@/store/openPayments';
import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import { isPaymentAwaited } from '@/store/upToDate';
import { settleOrder } from '../../../sandbox/features/orders/paying';
import { settleSeenPurchases } from './seenPurchases';

it.each([
  ['is told of no more once it is seen as paid', 'A', 'A', 'success', 0],
  ['still is while it is seen as waiting', 'A', 'A', 'pending', 1],
  ['still is when its order was made anew', 'A', 'B', 'success', 1],
  ['still is when another purchase is seen', 'B', 'B', 'success', 1],
])('a payment %s', async (_, orderId, shownAs, status, left) => {
  resetStore({ profile: { isActivated: true } });
  await store.dispatch(noteOpenPayment({ orderId, shownAs }));
  await store.dispatch(settleSeenPurchases([{ orderId: 'A', status } as TransactionRecord]));
  expect(openPayments(store.getState())).toHaveLength(left);
  expect(isPaymentAwaited(store.getState())).toBe(true);
});

test('a payment form that stayed open leads to the result, though its payment was seen among the purchases', async () => {
  const { backend, account, order, moves } = await startPaying('ovo');
  const { dispatch } = store;
  await dispatch(noteOpenPayment({ orderId: order.orderId, shownAs: order.orderId }));
  settleOrder(backend.world, account, order, 'paid');
  await dispatch(settleSeenPurchases([{ orderId: order.orderId, status: 'success' } as TransactionRecord]));
  await dispatch(openResultIfPaid());
  expect(moves).toMatchObject([{ name: 'PAYMENTCONFIRMATION' }]);
});
