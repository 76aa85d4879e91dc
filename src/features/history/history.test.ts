import { startTestBackend } from '@test/backend';
import { getCredits } from '@/features/catalogue/creditActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { orderInOneTap } from '@/features/checkout/oneTapOrder';
import { getOrderDetail } from '@/features/orders/actions';
import { AppRouteNavigate } from '@/navigation/reference';
import { orderAddOn, setOrderAddonToCart, setOrderDetail } from '@/store/slices/order';
import { setDefaultPopup } from '@/store/slices/popup';
import { noteProducts } from '@/store/slices/products';
import type { TransactionItem, TransactionRecord } from '@/store/slices/transaction';
import { doNothing } from '@/store/shapes';
import { errandInView } from '@/store/errands';
import { store } from '@/store/store';
import { withVisit } from '@/store/visits';
import type { Failure } from '../../../sandbox/core/failures';
import { ordersOf } from '../../../sandbox/features/orders/state';
import { demoChargeId, demoProducts, findProduct } from '../../../sandbox/features/catalogue/products';
import { lineOf } from '../../../sandbox/features/line/state';
import { findTransaction, getLastThreeTransaction, getTransactionHistory } from './actions';
import { onPressButtonLastTransaction } from './buyAgain';
import { loadTransactionPage } from './paging';
import { recordsOf, transformTransaction } from './records';
import { leadsOn } from './rules';

jest.mock('@/navigation/reference', () => {
  const open = jest.fn();
  return { ...jest.requireActual('@/navigation/reference'), AppRouteNavigate: open, AppRoutePush: open };
});

beforeEach(() => jest.mocked(AppRouteNavigate).mockClear());

const load = (page: number, per_page = 20) => store.dispatch(getTransactionHistory({ params: { per_page, page } }));
const stored = () => store.getState().transaction;
const press = (record: TransactionRecord) => store.dispatch(onPressButtonLastTransaction(record, 'HISTORY'));

async function signedIn() {
  const backend = await startTestBackend();
  return { backend, ...(await backend.signIn()) };
}

const page = (data: Record<string, object[]>, lastPage: number) => ({
  body: { status: 1, totalTrx: Object.values(data).flat().length, lastPage, data: { key: Object.keys(data), data } },
});

describe('the history', () => {
  test('pages that split its months add up to the whole, and page 1 starts anew', async () => {
    await signedIn();
    const whole = await load(1, 999_999);
    const { rawHistory } = stored();
    const { lastPage } = await load(1, 3);
    expect(Object.keys(stored().rawHistory ?? {})).toHaveLength(3);

    for (let next = 2; next <= lastPage; next++) await load(next, 3);
    expect(stored().history).toEqual({ ...whole, lastPage });
    expect(stored().rawHistory).toEqual(rawHistory);
  });

  test('a purchase is looked for beyond the page that is stored', async () => {
    const { backend } = await signedIn();
    const oldest = recordsOf(await load(1, 999_999)).at(-1)!;
    await load(1, 1);
    const lift = backend.fail('transactionHistory', { cutOff: 'before' });
    await expect(store.dispatch(findTransaction(oldest.orderId))).rejects.toBeDefined();
    lift();
    expect(await store.dispatch(findTransaction(oldest.orderId))).toEqual(oldest);
    expect(await store.dispatch(findTransaction('unknown'))).toBeUndefined();
  });

  test('a record without an order id is listed, but cannot be looked up', async () => {
    const { backend } = await signedIn();
    backend.failOnce('transactionHistory', page({ '03-2024': [{ invoice: 'A' }, { invoice: 'B', order_id: '7' }] }, 1));
    expect(recordsOf(await load(1)).map(({ invoice }) => invoice)).toEqual(['A', 'B']);
    expect(Object.keys(stored().rawHistory ?? {})).toEqual(['7']);
  });

  test.each([
    ['a refusal', { body: { status: 0 } }, false],
    ['a month without its list', { body: { status: 1, data: { key: ['03-2024'], data: {} } } }, true],
    ['a lost connection', { cutOff: 'before' as const }, true],
  ])('%s keeps what was loaded', async (_, failure, showsPopup) => {
    const { backend } = await signedIn();
    const before = await load(1);
    backend.fail('transactionHistory', failure);
    expect(await load(2).catch(() => 'rejected')).toBe('rejected');
    expect(stored().history).toBe(before);
    expect(store.getState().popup.isShow).toBe(showsPopup);
  });

  test('an empty page ends it, whatever last page the server names', async () => {
    const { backend } = await signedIn();
    expect(await store.dispatch(loadTransactionPage(1))).toBe(false);
    backend.failOnce('transactionHistory', page({}, 9));
    expect(await store.dispatch(loadTransactionPage(2))).toBe(true);
    expect(stored().history?.total).toBe(20);
  });
});

describe('buying again', () => {
  const lines = [
    { plan_type: 'package', plan_id: 104 },
    { plan_type: 'package-byo', plan_id: demoProducts.buildYourOwn, charge_id: demoChargeId },
  ];
  const raised = new Map(lines.map(line => [String(line.plan_id), findProduct(line)!.price]));

  test('every renewal that offers it becomes an order of the same items at their prices of today, and of nothing else', async () => {
    const { account } = await signedIn();
    const offered = recordsOf(await load(1, 999)).filter(
      record => record.isRepurchase && record.orderType === 'vodazo' && record.status !== 'failed',
    );
    const kinds = offered.flatMap(({ items }) => items.map(item => (item.isBYOP ? 'own' : item.planType)));
    expect(new Set(kinds)).toEqual(new Set(['package', 'own', 'addon', 'credit']));
    const isRaised = ({ id, price }: TransactionItem) => Number(price) < (raised.get(String(id)) ?? 0);
    expect(offered.flatMap(({ items }) => items.filter(isRaised))).toHaveLength(raised.size);

    for (const [index, record] of offered.entries()) {
      store.dispatch(orderAddOn({ data: { 204: true }, price: 5_000 }));
      await press(record);
      const ordered = ordersOf(account)[index]?.items.map(item => [String(item.plan_id), item.plan_price]);
      expect(ordered).toEqual(record.items.map(({ id, price }) => [id, raised.get(String(id)) ?? price]));
    }
    expect(AppRouteNavigate).toHaveBeenLastCalledWith('PAYMENTVODAZO', {
      transactionFrom: 'history',
      isChangePaymentMethod: false,
    });
  });

  test('an abandoned flash-sale order of the same plan does not lend it its mark', async () => {
    const { backend } = await signedIn();
    const record = recordsOf(await load(1)).filter(({ items }) => items[0].planType === 'package')[0];
    await press(record);
    const held = await store.dispatch(getOrderDetail());
    store.dispatch(setOrderDetail({ ...held, items: held.items?.map(item => ({ ...item, is_flash_sale: 1 })) }));

    await press(record);
    expect(backend.requests('createOrder')[1].body).toMatchObject({ item: [{ is_flash_sale: false }] });
  });

  test('a subscription is not sold a second time while the first still runs', async () => {
    const { backend, account } = await signedIn();
    const items = [{ id: demoProducts.subscription, plan_type: 'addon', title: 'Netflix', price: 69_000 }];
    const record = transformTransaction({ status: 'Success', order_type: 'VODAZO', is_repurchase: true, items });
    await press(record);
    const item = store.getState().products.known.toppings[demoProducts.subscription];
    await store.dispatch(orderInOneTap({ kind: 'topping', item }));
    expect(backend.requests('createOrder')).toHaveLength(2);

    const { plans } = lineOf(account);
    plans.push({ ...plans.find(({ kind }) => kind === 'addon')!, id: demoProducts.subscription, category: 'netflix' });
    // An offer of the place names no category.
    store.dispatch(noteProducts({ toppings: { [item.id]: { ...item, category: { name: '' } } } }));
    for (const buy of [() => press(record), () => store.dispatch(orderInOneTap({ kind: 'topping', item }))]) {
      store.dispatch(setDefaultPopup());
      await buy();
      expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.hasNetflixSubscription' });
    }
    expect(backend.requests('createOrder')).toHaveLength(2);
  });

  test('whoever leaves while a subscription is looked up keeps the cart, and orders nothing', async () => {
    const { backend } = await signedIn();
    const items = [{ id: demoProducts.subscription, plan_type: 'addon', title: 'Netflix', price: 69_000 }];
    const record = transformTransaction({ status: 'Success', order_type: 'VODAZO', is_repurchase: true, items });
    const item = (await store.dispatch(getTopping({ path: 'vodazo' })))[demoProducts.subscription];
    const chosen = { data: { 204: true }, price: 5_000 };
    for (const buy of [onPressButtonLastTransaction(record), orderInOneTap({ kind: 'topping', item })]) {
      const visit = { isHere: () => true };
      const buying = store.dispatch(withVisit(visit, buy));
      visit.isHere = () => false;
      store.dispatch(setOrderAddonToCart(chosen));
      const errand = errandInView(store.getState());
      await buying.catch(doNothing);
      expect(store.getState().order.cart.addon).toEqual(chosen.data);
      expect(errandInView(store.getState())).toBe(errand);
    }
    expect(backend.requests('createOrder')).toEqual([]);
  });

  test('goods lead to their shop', async () => {
    const { backend } = await signedIn();
    await press(recordsOf(await load(1)).filter(record => record.isNonTelco)[0]);
    expect((AppRouteNavigate as jest.Mock).mock.calls).toEqual([['NONTELCOSHOP']]);
    expect(backend.requests('createOrder')).toEqual([]);
  });

  test("the shop's lists stay as they were", async () => {
    await signedIn();
    await store.dispatch(getCredits());
    const { creditData } = store.getState().products;
    await press(recordsOf(await load(1)).filter(({ items }) => items[0].planType === 'credit')[0]);
    expect(store.getState()).toMatchObject({
      products: { creditData },
      order: { orderIdSelected: expect.any(String) },
    });
  });

  test.each<[Failure, string]>([
    [{ body: { status: 0, message: 'a price has changed' } }, 'popup.title.default'],
    [{ httpStatus: 503 }, 'popup.title.orderTimeout'],
  ])('an order that fails with %j ends in %s', async (failure, title) => {
    const { backend } = await signedIn();
    await store.dispatch(getLastThreeTransaction());
    backend.fail('createOrder', failure);
    await press(stored().lastThree[0]);
    expect(store.getState().popup).toMatchObject({ isShow: true, title });
    expect(AppRouteNavigate).not.toHaveBeenCalled();
  });

  const gift = { selectedHistoryGifting: { msisdn: '62851', note: 'Hai' } };

  test.each([
    ['Success', 'VODAZO', false, ['TOPUPPAGE']],
    ['Failed', 'VODAZO', true, ['TRANSACTIONHELP']],
    ['Failed', 'GIFTING', true, ['TRANSACTIONHELP']],
    ['Success', 'GIFTING', true, ['FORMGIFT', gift]],
    ['Success', 'GIFTING', true, ['FORMGIFT', { selectedHistoryGifting: { msisdn: '62851', note: '' } }], 'RG-1'],
    ['Success', 'AUTORENEWAL', true, ['AUTORENEWALSUBSCRIPTIONS']],
    ['Pending', 'VODAZO', false, undefined],
    ['Success', 'P2PTRANSFER', false, ['FORMGIFT', gift]],
  ])(
    '%s %s, on sale: %s, leads to %j and orders nothing',
    async (status, order_type, is_repurchase, route, order_id = 'GF-1') => {
      const { backend } = await signedIn();
      const to = { gifting_recipient_number: '62851', gifting_message: 'Hai' };
      const record = transformTransaction({ status, order_type, is_repurchase, order_id, ...to });
      expect(leadsOn(record)).toBe(Boolean(route));
      await press(record);
      expect(jest.mocked(AppRouteNavigate).mock.calls).toEqual(route ? [route] : []);
      expect(backend.requests('createOrder')).toEqual([]);
    },
  );
});
