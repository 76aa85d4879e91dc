import { NativeModules } from 'react-native';
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { recordMoves, type Move } from '@test/paying';
import { resetStore } from '@test/resetStore';
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { API } from '@/api/API';
import type { OperationName } from '@/api/endpoints';
import type { RequestPayload } from '@/api/types';
import { noteOpenPayment } from '@/features/payment/openPayments';
import { fetchChangePaymentMethod } from '@/features/payment/orderSteps';
import { asyncStore } from '@/libraries';
import * as appStates from '@/libraries/appState';
import { openPayments } from '@/store/openPayments';
import { setSelectedNotificationTransaction } from '@/store/slices/notification';
import {
  setOrder,
  setOrderBundleToCart,
  setOrderDetail,
  setOrderIdSelected,
  setRewardPackage,
  type ServerOrder,
} from '@/store/slices/order';
import { clearPopUp } from '@/store/slices/popup';
import { setProfile } from '@/store/slices/profile';
import { setFeatureStatus } from '@/store/slices/setting';
import { setStatusRequestNewSim } from '@/store/slices/simcard';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import { store } from '@/store/store';
import { STATUS_TICKET_APPROVED } from '@/utils/constants';
import { setPaymentConfirmationGift } from '@/utils/storage';
import { firstView, followOrder, type ResultView } from './followOrder';

const pending = { payment_status: null, payment_description: 'pending' };
const payingByDana = { payment_status: null, payment_description: null, payment_type: 'Dana' };
const paid = { payment_status: '00', payment_description: 'success', bss_order_id: 'B-1' };
const failed = { payment_status: '01', payment_description: 'failed' };

let server: { order: Partial<ServerOrder>; endsAt: number; status: number; account: string; delays: number[] };
let calls: { name: OperationName; second: number; headers?: RequestPayload['headers'] }[];
let view: ResultView;
let moves: Move[];
let page: ReturnType<typeof followOrder>;
const submitOrder = jest.fn(async () => 'created' as const);

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const secondsOf = (name: OperationName) => calls.filter(call => call.name === name).map(({ second }) => second);
const fillCart = () => store.dispatch(setOrderBundleToCart({ data: { 101: true }, price: 50_000 }));
const state = () => store.getState();

function answer(name: OperationName, body: () => unknown) {
  jest.spyOn(API, name).mockImplementation(async payload => {
    calls.push({ name, second: Date.now() / 1000, headers: payload?.headers });
    return body() as never;
  });
}

async function orderAnswer() {
  const order = { id: 1, order_id: 'KV-1', msisdn: null, payment_type: 'vabca', ...server.order };
  const timer = Math.max(Math.ceil(server.endsAt - Date.now() / 1000), 0);
  const data = { order, timer, order_detail: [sampleItem()], payment_detail: [{ payment_type: order.payment_type }] };
  const { status } = server;
  const delay = server.delays.shift();
  if (delay) await new Promise(resolve => setTimeout(resolve, delay * 1000));
  return { status, data };
}

async function open(order: Partial<ServerOrder>, endsAt = 95) {
  Object.assign(server, { order, endsAt });
  page.focus();
  await pass(0);
}

beforeEach(async () => {
  resetStore();
  await asyncStore.clearAll();
  jest.useFakeTimers({ now: 0 });
  jest.spyOn(console, 'log').mockImplementation(() => {});
  store.dispatch(setProfile({ id: '1', accountStatus: 'activated', isActivated: true }));
  store.dispatch(setFeatureStatus({ NET_PROMOTOR_SCORE: { android: true } } as never));
  server = { order: pending, endsAt: 0, status: 1, account: 'activated', delays: [] };
  calls = [];
  view = firstView;
  moves = recordMoves();
  submitOrder.mockClear();
  answer('getOrderDetail', orderAnswer);
  answer('getProfile', () => ({ status: 1, data: { id: 1, account_status: server.account } }));
  answer('getCatalogProduct', () => ({ status: 1, data: [] }));
  answer('leaPaymentList', () => ({ status: 1, data: [{ prefix: 'dana', verified: false }] }));
  answer('postNetPromotorScore', () => ({ status: 1, data: { id_trx: '1', questions: [] } }));
  answer('getConfig', () => []);
  page = followOrder(next => (view = next), submitOrder);
});

afterEach(() => {
  page.close();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('the loops', () => {
  test('overlapping fetches leave one tick and one order check', async () => {
    await open(pending);
    page.foreground();
    page.foreground();
    await pass(6);
    server.delays = [0.5];
    await pass(20);
    // The order check every ten seconds, the payment check at 90, 80 and 70 seconds left.
    expect(secondsOf('getOrderDetail')).toEqual([0, 0, 0, 5, 10, 15, 20.5, 25]);
    expect(secondsOf('getCatalogProduct')).toEqual([0, 0, 10.5, 20.5]);
    expect(secondsOf('getProfile')).toEqual([0, 0, 0, 5, 10.5, 15, 20.5, 25]);
  });

  test('the money is looked for while the catalogue hangs', async () => {
    jest.spyOn(API, 'getCatalogProduct').mockReturnValue(new Promise(() => {}));
    await open(pending);
    server.order = paid;
    await pass(5);
    expect(view.order).toMatchObject(paid);
  });

  test('a tick redraws nothing', async () => {
    await open(pending);
    const drawn = view;
    await pass(4);
    expect(view).toBe(drawn);
  });

  test.each<[string, Partial<ServerOrder>, number[]]>([
    ['failed', failed, [0]],
    ['provisioned', paid, [0]],
    ['being paid by DANA', payingByDana, [0, 10, 20]],
    ['paid but not provisioned', { ...paid, bss_order_id: null }, [0, 10, 20]],
  ])('an order that is %s', async (_, order, seconds) => {
    await open(order);
    await pass(25);
    expect(secondsOf('getOrderDetail')).toEqual(seconds);
  });

  test.each<[string, Partial<ServerOrder>, () => unknown, boolean]>([
    ['an order that waits for its money stays on show', pending, () => page.foreground(), false],
    ['so does one that is paid', paid, () => page.foreground(), false],
    ['a failed one may be paid by now', failed, () => page.foreground(), true],
    [
      "another order's number is not to be paid",
      pending,
      () => {
        page.blur();
        store.dispatch(setOrderIdSelected('KV-2'));
        page.focus();
      },
      true,
    ],
  ])('at the return %s', async (_, order, comeBack, isLoading) => {
    await open(order);
    server.delays = [5];
    comeBack();
    await pass(1);
    expect(view).toMatchObject({ isLoading, order: { order_id: 'KV-1' } });
  });

  test('out of view the waiting check fires once, stores nothing and ends the chain', async () => {
    await open(pending);
    page.blur();
    store.dispatch(setOrderDetail(sampleDetail({ order_id: 'KV-2' })));
    await pass(200);
    expect(secondsOf('getOrderDetail')).toEqual([0, 10]);
    expect(state().order.detail?.order_id).toBe('KV-2');
    expect(moves).toEqual([]);
  });

  test('closing cancels the check, and of an answer that is on its way only the payment is noted', async () => {
    await open(pending);
    server = { ...server, order: paid, delays: [2] };
    page.foreground();
    await pass(1);
    page.close();
    await pass(60);
    expect(secondsOf('getOrderDetail')).toEqual([0, 0]);
    expect(state().order.detail).toMatchObject(pending);
    expect(Object.keys(state().paymentChanges.orders)).toEqual(['KV-1']);
  });

  // The server names the former number until the change has reached it.
  test.each([
    ['before the change has ended', 1, 3, undefined],
    ['after it', 3, 1, 'alfamart'],
    ['once the user is back', 5, 1, undefined],
  ])('a number that was called off is not on show, though it comes %s', async (_, answerTakes, changeTakes, shown) => {
    answer('changePaymentMethod', async () => {
      await new Promise(resolve => setTimeout(resolve, changeTakes * 1000));
      server.order = { ...pending, payment_type: 'alfamart' };
      return { status: 1 };
    });
    await open({ ...pending, payment_amount: 50_000 });
    page.blur();
    server.delays = [answerTakes];
    await pass(10);
    void store.dispatch(fetchChangePaymentMethod());
    await pass(4);
    server.status = 0;
    page.focus();
    await pass(2);
    expect([secondsOf('changePaymentMethod'), view.order?.payment_type]).toEqual([[10], shown]);
  });

  test('a slow "pending" does not take back a "paid"', async () => {
    server.delays = [3];
    await open(pending);
    server.order = paid;
    page.foreground();
    await pass(30);
    expect(view.order).toMatchObject(paid);
    expect(secondsOf('getOrderDetail')).toEqual([0, 0]);
  });
});

describe('what is drawn', () => {
  test('never an older order; a later failure keeps the page', async () => {
    store.dispatch(setOrderDetail(sampleDetail({ order_id: 'KV-0', ...paid })));
    server.status = 0;
    await open(pending);
    expect(view).toMatchObject({ order: null, isLoading: false });
    server.status = 1;
    await pass(10);
    server.status = 0;
    await pass(20);
    expect(view.order).toMatchObject({ order_id: 'KV-1', ...pending });
  });

  test("a notification's record opens the page, and is then asked for by its id", async () => {
    store.dispatch(setSelectedNotificationTransaction(sampleDetail({ order_id: 'KV-7', ...pending, countdown: 95 })));
    await open({ order_id: 'KV-7', ...paid });
    expect([view.order?.payment_status, secondsOf('getOrderDetail')]).toEqual([null, []]);
    await pass(5);
    expect(view.order).toMatchObject(paid);
    expect(calls.find(({ name }) => name === 'getOrderDetail')?.headers).toEqual({ order_type: '', order_id: 'KV-7' });
  });

  test('a paid gift is still asked for as one, and the purchase after it is not', async () => {
    store.dispatch(setOrder({ orderId: 'GF-1' }));
    await open({ ...paid, order_id: 'GF-1', bss_order_id: null });
    await pass(20);
    store.dispatch(setOrder({ orderId: 'KV-2' }));
    await pass(20);
    const types = calls.filter(({ name }) => name === 'getOrderDetail').map(({ headers }) => headers?.order_type);
    expect(types).toEqual(['gift', 'gift', 'gift', '', '']);
  });

  test('a reward is not asked for as the gift before it', async () => {
    await setPaymentConfirmationGift('GF-1');
    store.dispatch(setRewardPackage('104'));
    await open(paid);
    expect(calls.find(({ name }) => name === 'getOrderDetail')?.headers?.order_type).toBe('');
  });
});

test.each([
  ['opens over one that waits', () => {}, 'KV-0'],
  ['leaves whoever has gone on alone', () => page.blur(), 'KV-1'],
])('a late payment for the order before %s', async (_, move, selected) => {
  await store.dispatch(noteOpenPayment({ orderId: 'KV-0', shownAs: 'KV-1' }));
  store.dispatch(setOrderIdSelected('KV-1'));
  server.delays = [1, 1];
  await open(pending);
  server.order = { ...paid, order_id: 'KV-0' };
  await pass(1);
  move();
  await pass(1);
  expect(state().order.orderIdSelected).toBe(selected);
});

describe('the end of the time', () => {
  const expired = [{ type: 'RESET', name: 'DASHBOARD', params: expect.objectContaining({ accountExpired: true }) }];

  test('leads to the dashboard, and a return to the foreground does not bring it nearer', async () => {
    await open(pending, 8);
    await pass(2);
    page.foreground();
    await pass(6);
    expect(moves).toEqual([]);
    await pass(1);
    expect(moves).toEqual(expired);
  });

  test.each([
    ['', pending],
    [', for a payment by DANA too', payingByDana],
  ])('also when it came while the app was away%s', async (_, order) => {
    await open(order);
    server.status = 3;
    page.foreground();
    await pass(0);
    expect(moves).toEqual(expired);
  });

  test('and to a word about money that was transferred, also when it came before the page opened', async () => {
    server.status = 3;
    await open(pending);
    expect([moves, state().popup]).toMatchObject([expired, { isShow: true, desc: 'popup.desc.paymentTimeUp' }]);
  });

  test('keeps a paid order on its page, and offers its reward once the package is there', async () => {
    await asyncStore.set('reward_promo_vodazo', '{"packageId":"123"}');
    await open(pending, 8);
    server.order = { ...paid, bss_order_id: null };
    await pass(30);
    expect([view.order?.payment_status, moves, state().popup.isShow]).toEqual(['00', [], false]);
    server.order = paid;
    await pass(20);
    expect(state().popup).toMatchObject({ isShow: true, title: 'loyalty.modal.redeemVodazoVoucherPromo.title' });
  });

  test('keeps Jenius on its page ten seconds longer, and makes its failed order anew once', async () => {
    await open({ ...pending, payment_type: 'jenius' }, 35);
    server.order = { ...failed, payment_type: 'jenius' };
    await pass(44);
    expect(view.isJeniusOver).toBe(false);
    await pass(3);
    expect([view.isJeniusOver, moves]).toEqual([true, []]);
    expect(submitOrder).toHaveBeenCalledTimes(1);
  });

  test('makes no failed order of Jenius anew once its sale is over', async () => {
    const order = { payment_type: 'jenius', is_flash_sale: 1 };
    await open({ ...pending, ...order }, 35);
    server.order = { ...failed, ...order };
    await pass(30);
    expect(view.order?.payment_status).toBe(failed.payment_status);
    expect(submitOrder).not.toHaveBeenCalled();
  });

  test.each([
    ['while the user was in its app', pending],
    ['before the page opened', failed],
  ])('does not say that the time is over for a payment that Jenius has declined %s', async (_, order) => {
    await open({ ...order, payment_type: 'jenius' }, 300);
    server.order = { ...failed, payment_type: 'jenius' };
    page.foreground();
    await pass(0);
    expect(view).toMatchObject({ order: failed, isJeniusOver: false });
  });

  test('ends Jenius where the server says so, until money arrives after all', async () => {
    await open({ ...pending, payment_type: 'jenius' }, 35);
    await pass(48);
    expect(view).toMatchObject({ order: pending });
    server.status = 3;
    await pass(10);
    expect([view, moves]).toMatchObject([{ order: failed, isJeniusOver: true }, []]);
    Object.assign(server, { status: 1, order: paid });
    await pass(10);
    expect(view.order).toMatchObject(paid);
  });

  test.each([
    ['with a word', pending, true],
    ['in silence once it has paid', { ...paid, bss_order_id: null }, false],
  ])('an expired account leaves at once, %s', async (_, order, isTold) => {
    server.account = 'expired_number';
    await open(order);
    expect([moves, state().popup]).toMatchObject([[{ params: { accountExpired: true } }], { isShow: isTold }]);
  });
});

describe('a paid order', () => {
  test('counts as an open payment until the user has had time to read of it here', async () => {
    await store.dispatch(noteOpenPayment({ orderId: 'KV-1', shownAs: 'KV-1' }));
    await open(pending);
    expect(openPayments(state())).toHaveLength(1);
    server.order = paid;
    page.foreground();
    await pass(0.5);
    page.blur();
    await pass(5);
    expect(openPayments(state())).toHaveLength(1);
    const current = jest.spyOn(appStates, 'getAppState').mockReturnValue('background');
    page.focus();
    await pass(5);
    expect(openPayments(state())).toHaveLength(1);
    current.mockReturnValue('active');
    page.foreground();
    await pass(1);
    expect(openPayments(state())).toEqual([]);
  });

  test('sets off each follow-up once, however fetches overlap', async () => {
    const marketing = jest.spyOn(insider, 'onPurchaseVodazo');
    const purchase = jest.spyOn(Analytic, 'onDidMountPaymentConfirmationPage').mockResolvedValue(undefined);
    fillCart();
    store.dispatch(setSelectedVoucherPaymentDraft({ voucher_code: 'HEMAT5' }));
    await open(pending);
    server.order = { ...paid, payment_type: 'Dana' };
    await pass(5);
    page.foreground();
    page.foreground();
    await pass(1);
    expect(state().popup).toMatchObject({ isShow: true, title: 'linkPayment.popup.onboarding.title' });
    store.dispatch(clearPopUp());
    page.foreground();
    await pass(30);

    expect([marketing.mock.calls.length, purchase.mock.calls.length]).toEqual([1, 1]);
    expect([secondsOf('leaPaymentList'), secondsOf('postNetPromotorScore')]).toEqual([[5], [7]]);
    expect(state().popup.isShow).toBe(false);
    expect([state().order.cart.bundle, state().voucher.selectedVoucherPaymentDraft]).toEqual([null, null]);
  });

  test.each<[string, { isAtLimit?: boolean; promo?: string; leaves?: boolean; by?: string }, string | false]>([
    ['is offered once', {}, 'popup.title.rewardedVideo'],
    ['is not offered at the limit', { isAtLimit: true }, false],
    ['is not offered on another screen', { leaves: true }, false],
    ['does not push a reward away', { promo: '{"packageId":"1"}' }, 'loyalty.modal.redeemVodazoVoucherPromo.title'],
    ['is not offered over the purchase code', { by: 'Pulsa' }, false],
    ['stays when a wallet could be linked', { by: 'Dana' }, 'popup.title.rewardedVideo'],
  ])('a video %s', async (_, { isAtLimit, promo, leaves, by = 'vabca' }, title) => {
    NativeModules.KvMobileappPabbl = {};
    store.dispatch(setFeatureStatus({ ZOZE_REWARDED_VIDEO: { android: true } } as never));
    if (promo) await asyncStore.set('reward_promo_vodazo', promo);
    answer('zozeCheckKcoin', async () => {
      await new Promise(resolve => setTimeout(resolve, 1000));
      return { status: 1, data: { is_max_kcoin: isAtLimit } };
    });
    answer('leaPaymentList', async () => {
      await new Promise(resolve => setTimeout(resolve, 2000));
      return { status: 1, data: [{ prefix: 'dana', verified: false }] };
    });
    await open({ ...paid, payment_type: by });
    page.foreground();
    if (leaves) page.blur();
    await pass(5);
    expect(state().popup.isShow && state().popup.title).toBe(title);
    expect(secondsOf('zozeCheckKcoin')).toEqual([0]);
  });

  test('found out of view leaves the cart alone until the next focus', async () => {
    await open(pending);
    page.blur();
    fillCart();
    server.order = paid;
    await pass(30);
    expect([state().order.cart.bundle, view.survey]).toEqual([{ 101: true }, null]);
    page.focus();
    await pass(1);
    expect([state().order.cart.bundle, view.survey?.trxId]).toEqual([null, '1']);
  });

  test.each<[string, Record<string, string>, boolean, boolean, boolean, object?]>([
    ['the first by credit', {}, true, false, false],
    ['a gift by credit, whose page has no invitation,', {}, false, true, false, { order_id: 'GF-1' }],
    ['a later one by credit', { otpStatus: 'opened' }, false, true, false],
    ['one for a reward', { reward_promo_vodazo: '{"packageId":"123"}' }, false, false, true],
    ['one for a reward without an id', { reward_promo_vodazo: '{"packageId":""}' }, false, false, false],
  ])('%s takes one next step', async (_, stored, invites, surveys, promotes, fields = {}) => {
    for (const [key, value] of Object.entries(stored)) await asyncStore.set(key as 'otpStatus', value);
    // A replacement card that is on its way has nothing to do with it.
    store.dispatch(setStatusRequestNewSim({ status: STATUS_TICKET_APPROVED, data: null }));
    await open({ ...paid, ...fields, payment_type: 'Pulsa' });
    page.foreground();
    await pass(5);
    expect([view.isOtpInvitationOpen, view.survey !== null, state().popup.isShow]).toEqual([
      invites,
      surveys,
      promotes,
    ]);
  });
});
