import { resetStore } from '@test/renderWithStore';
import { setDeedMark } from './slices/api';
import { setNotificationTransaction, type PendingTransactionNotification } from './slices/notification';
import { notePaidOrder, notePaymentBegun } from './slices/paymentChanges';
import { setLastThreeTransaction, type TransactionRecord } from './slices/transaction';
import { store } from './store';
import { isPaymentAwaited, isUpToDate, keepingUp } from './upToDate';

const purchase = (orderId: string, status: string) => ({ orderId, status }) as TransactionRecord;
const list = (...purchases: TransactionRecord[]) =>
  store.dispatch(keepingUp('lastPurchases', async dispatch => void dispatch(setLastThreeTransaction(purchases))));
const pay = (stage: 'paid' | 'carriedOut') => store.dispatch(notePaidOrder({ orderId: 'A', stage }));
const knows = () => isUpToDate(store.getState(), 'quota');
const isAwaited = () => isPaymentAwaited(store.getState());

beforeEach(() => resetStore());

test('the quota is unknown after a payment and once more when its order has been carried out', async () => {
  const load = () => store.dispatch(keepingUp('quota', async () => {}));
  const early = store.dispatch(keepingUp('quota', async () => void pay('paid')));
  await early;
  expect([knows(), isAwaited()]).toEqual([false, true]);
  await load();
  expect(knows()).toBe(true);
  pay('carriedOut');
  expect([knows(), isAwaited()]).toEqual([false, false]);
  await load();
  pay('paid');
  expect(knows()).toBe(true);
});

test('a purchase that waits no longer counts as paid, and its list knows of it', async () => {
  await list(purchase('A', 'pending'), purchase('B', 'pending'));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list(purchase('A', 'success'), purchase('B', 'pending'));
  expect([knows(), isAwaited(), isUpToDate(store.getState(), 'lastPurchases')]).toEqual([false, true, true]);
  await list(purchase('A', 'success'), purchase('B', 'success'));
  expect(isAwaited()).toBe(false);
});

test('a purchase that three newer ones have pushed out of its list still waits', async () => {
  const data = [{ order_id: 'A', isExpired: false } as PendingTransactionNotification];
  store.dispatch(setNotificationTransaction({ data }));
  await list(purchase('A', 'pending'));
  await list(...['B', 'C', 'D'].map(orderId => purchase(orderId, 'success')));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list(purchase('A', 'success'));
  expect([knows(), isAwaited()]).toEqual([false, false]);
});

test('a payment that was begun in a wallet is awaited until a list no longer shows it as waiting', async () => {
  const begin = () => {
    store.dispatch(notePaymentBegun('A'));
    store.dispatch(setDeedMark({ key: 'payment:A', value: { seen: { orderId: 'A' }, keptUntil: Date.now() + 1000 } }));
  };
  begin();
  await store.dispatch(keepingUp('quota', async () => {}));
  await list(purchase('A', 'pending'));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list();
  expect([knows(), isAwaited()]).toEqual([false, false]);
  begin();
  expect(isAwaited()).toBe(true);
});
