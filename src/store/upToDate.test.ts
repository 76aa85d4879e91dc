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
const pay = (stage: 'paid' | 'carriedOut') => store.dispatch(notePaidOrder({ orderId: 'A', stage, since: Date.now() }));
const knows = () => isUpToDate(store.getState(), 'quota');
const isAwaited = () => isPaymentAwaited(store.getState());

const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});
afterEach(() => jest.useRealTimers());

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

test('a purchase that waits no longer counts as paid, its list knows of it, and what it brings is awaited', async () => {
  await list(purchase('A', 'pending'), purchase('B', 'pending'));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list(purchase('A', 'success'), purchase('B', 'pending'));
  expect([knows(), isAwaited(), isUpToDate(store.getState(), 'lastPurchases')]).toEqual([false, true, true]);
  jest.advanceTimersByTime(10 * MINUTE);
  await list(purchase('A', 'success'), purchase('B', 'success'));
  jest.advanceTimersByTime(10 * MINUTE);
  await list(purchase('A', 'success'), purchase('B', 'success'));
  expect(isAwaited()).toBe(true);
  jest.advanceTimersByTime(5 * MINUTE);
  expect(isAwaited()).toBe(false);
});

test('a purchase that three newer ones have pushed out of its list still waits', async () => {
  const data = [{ order_id: 'A', isExpired: false } as PendingTransactionNotification];
  store.dispatch(setNotificationTransaction({ data }));
  await list(purchase('A', 'pending'));
  await list(...['B', 'C', 'D'].map(orderId => purchase(orderId, 'success')));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list(purchase('A', 'success'));
  expect(knows()).toBe(false);
});

test('a payment that was begun in a wallet counts as paid once a list no longer shows it as waiting', async () => {
  const begin = () => {
    store.dispatch(notePaymentBegun('A'));
    store.dispatch(setDeedMark({ key: 'payment:A', value: { seen: { orderId: 'A' }, keptUntil: Date.now() + 1000 } }));
  };
  begin();
  await store.dispatch(keepingUp('quota', async () => {}));
  await list(purchase('A', 'pending'));
  expect([knows(), isAwaited()]).toEqual([true, true]);
  await list();
  expect(knows()).toBe(false);
  jest.advanceTimersByTime(15 * MINUTE);
  expect(isAwaited()).toBe(false);
  begin();
  expect(isAwaited()).toBe(true);
});
