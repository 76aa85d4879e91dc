import { waitFor } from '@testing-library/react-native';
import { startCall } from '@/components/kit/calls';
import { getPlanRemaining } from '@/features/quota/actions';
import { restoreStoredState } from '@/features/start/storedState';
import { checkSimRequest } from '@/features/startSettings/lineStanding';
import { postCreateOrder, storeOrderDetail } from '@/features/orders/actions';
import * as links from '@/libraries/links';
import { platformName } from '@/libraries/platform';
import { navigationReference } from '@/navigation/reference';
import {
  clearOrderVoucher,
  setOrder,
  setOrderBundleToCart,
  setOrderDetail,
  setOrderIdSelected,
  setOrderPayment,
  setOrderVoucher,
} from '@/store/slices/order';
import { notePlacedOrder } from '@/store/slices/payment';
import { setPlanRemaining } from '@/store/slices/planRemaining';
import { setProfile } from '@/store/slices/profile';
import { setFeatureStatus } from '@/store/slices/setting';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import { beginErrand, errandInView, inErrand } from '@/store/errands';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { NETWORK_ERROR } from '@/utils/constants';
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { startPaying } from '@test/paying';
import { resetStore } from '@test/resetStore';
import { demoProducts } from '../../../sandbox/features/catalogue/products';
import { flashSaleOf } from '../../../sandbox/features/catalogue/flashSale';
import { lineOf } from '../../../sandbox/features/line/state';
import { bankOf, chargesOf, openPayment, pay, waitingPayments } from '../../../sandbox/features/payments/bank';
import { danaOf } from '../../../sandbox/features/payments/linkedWallet';
import { holdOrder } from '../../../sandbox/features/orders/held';
import { settleOrder } from '../../../sandbox/features/orders/paying';
import { demoVouchers } from '../../../sandbox/features/orders/vouchers';
import { simRequestOf, Status } from '../../../sandbox/features/simRequest/state';
import { getPaymentUrl, getPaymentUrlGoPay, getPaymentUrlOVO, isCodeAccepted, type CodeAnswer } from './actions';
import { CODE_LIFETIME, codeTimeLeft, RESEND_WAIT } from './creditCode/codeTime';
import { reqGetPaymentURL } from './dispatch';
import { payWithJenius } from './jenius/steps';
import { kindOf } from './kinds';
import {
  isHandled,
  ORDER_NOT_LOADED,
  ORDER_PAID,
  PAYMENT_NOT_SENT,
  PAYMENT_UNCHECKED,
  VOUCHER_REFUSED,
} from './failures';
import { saveCartEdit } from './join/order';
import { getPaymentLast } from './methods/actions';
import { fetchMethods, getDataEwalletList, getPaymentList } from './methods/loading';
import { loadPaymentPage } from './methods/pageLoad';
import { confirmAndPay, getFirstCode, resendOtp } from './creditCode/steps';
import { noteNewerOrder } from './newerOrder';
import { settlePayment } from './openPayments';
import { loadOrderToPay } from './orderSteps';
import { payWithOvo } from './ovo/steps';
import { mayBeReplaced } from './paidCheck';
import { pay as payOrder } from './paying';
import { placeChanged } from './placeChanged';
import { recreateOrder } from './recreation';
import { showRefusal } from './refusals';
import type { Recreation, SubmitOrder } from './routeParams';
import { stopIfSaleEnded } from './saleEnd';
import { removeVoucher } from './vouchers';
import { getEwalletDanaBalance, getEwalletList } from './wallets/actions';
import { refreshDanaBalance } from './wallets/linkedWallet';

const { dispatch, getState } = store;
const submitOrder = jest.fn<ReturnType<SubmitOrder>, []>();
const payNow = () => dispatch(reqGetPaymentURL({ from: 'PAYMENTVODAZO', submitOrder }));
const popup = () => (getState().popup.isShow ? getState().popup.title : undefined);
const installApps = (areThere: boolean) => jest.spyOn(links, 'canOpenLink').mockResolvedValue(areThere);
const switchOn = (name: 'ESB_OTP_PURCHASE' | 'LINK_PAYMENT') =>
  dispatch(setFeatureStatus({ [name]: { [platformName]: true } }));
const toResult = { type: 'RESET', name: 'PAYMENTCONFIRMATION' };

async function until(isSo: () => unknown) {
  while (!isSo()) await new Promise(resolve => setTimeout(resolve, 5));
}

type Scene = Awaited<ReturnType<typeof startPaying>>;

function recipeFor({ backend }: Scene) {
  const create: Thunk = async dispatch => void dispatch(setOrderIdSelected(holdOrder(backend.world).orderId));
  return { create, reload: loadOrderToPay() };
}

beforeEach(() => {
  submitOrder.mockReset().mockResolvedValue('created');
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

describe('the dispatch', () => {
  it.each([
    ['ovo', true, 0, 'PUSH', 'PAYMENTOVO'],
    ['gopay', true, 0, 'PUSH', 'PAYMENTGOPAY'],
    ['shopeepay', true, 0, 'PUSH', 'PAYMENTSHOPEEPAY'],
    ['linkaja', true, 1, 'PUSH', 'PAYMENTLINKAJA'],
    ['dana', true, 1, 'PUSH', 'PAYMENTDANA'],
    ['dana', false, 1, 'PUSH', 'PAYMENTDETAIL'],
    ['cc', true, 1, 'PUSH', 'PAYMENTDETAIL'],
    ['pulsa', true, 1, 'RESET', 'PAYMENTCONFIRMATION'],
    ['vabca', true, 1, 'RESET', 'PAYMENTCONFIRMATION'],
  ])('takes %s (apps installed: %s) with %d requests by %s to %s', async (method, hasApps, requests, type, name) => {
    const { backend, moves } = await startPaying(method);
    installApps(hasApps);
    await payNow();
    expect(moves).toMatchObject([{ type, name, params: { from: 'PAYMENTVODAZO' } }]);
    expect(backend.requests('getPaymentUrl')).toHaveLength(requests);
    expect(getState().modal.isShow).toBe(false);
  });

  it('keeps the differences of the three pages for credit', async () => {
    const { backend, account, moves, method } = await startPaying('pulsa');
    lineOf(account).credit = 1;
    await dispatch(getPlanRemaining());
    dispatch(setProfile({ otpSetting: true }));
    switchOn('ESB_OTP_PURCHASE');

    await expect(payNow()).rejects.toBe('CREDIT_NOT_ENOUGH');
    await dispatch(reqGetPaymentURL({ from: 'VODAZOCHECKOUT', submitOrder }));
    expect(chargesOf(backend.world)).toEqual([]);
    lineOf(account).credit = 500_000;
    await dispatch(reqGetPaymentURL({ from: 'PAYMENTIJOIN', submitOrder }));
    expect(moves).toMatchObject([{ type: 'PUSH', name: 'OTPPULSA', params: { paymentUrl: method.url } }, toResult]);
  });

  it.each([{ cutOff: 'after' }, { acts: true, httpStatus: 502 }] as const)(
    'opens the page for the code also after %j, where another one can be had at once',
    async failure => {
      const { backend, moves } = await startPaying('pulsa');
      dispatch(setProfile({ otpSetting: true }));
      switchOn('ESB_OTP_PURCHASE');
      backend.failOnce('reqOtpPulsa', failure);
      await payNow();
      expect(moves).toMatchObject([{ type: 'PUSH', name: 'OTPPULSA' }]);
      expect(popup()).toBeUndefined();
      expect(codeTimeLeft(getState())).toBeLessThanOrEqual(CODE_LIFETIME - RESEND_WAIT);
    },
  );

  it('pays with credit that was topped up since the balance was read', async () => {
    const { backend } = await startPaying('pulsa');
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 1 }));
    await payNow();
    expect(chargesOf(backend.world)).toHaveLength(1);
  });

  it('opens no page for a code that was refused', async () => {
    const { backend, moves } = await startPaying('pulsa');
    dispatch(setProfile({ otpSetting: true }));
    switchOn('ESB_OTP_PURCHASE');
    backend.failOnce('reqOtpPulsa', { body: { status: 0, error_code: '6001' } });
    await expect(payNow()).rejects.toMatchObject({ error_code: '6001' });
    expect(moves).toEqual([]);
  });

  it('learns from a refusal that the code for credit has been switched on elsewhere', async () => {
    const { backend, account } = await startPaying('pulsa');
    account.otp_setting = 1;
    backend.failOnce('getPaymentUrl', { body: { status: 0 } });
    await expect(payNow()).rejects.toMatchObject({ status: 0 });
    expect(getState().profile.otpSetting).toBeTruthy();
  });

  it.each([
    [12000, 'HEMAT'],
    [12001, undefined],
  ])('names the voucher that has lowered the order, whoever has chosen it (%s)', async (code, sent) => {
    const { backend, order } = await startPaying('shopeepay');
    installApps(false);
    const voucher = { code, data: { voucher_code: 'HEMAT' } };
    await dispatch(storeOrderDetail(sampleDetail({ order_id: order.orderId, voucher })));
    backend.failOnce('getPaymentUrl', { body: { status: 1, data: { partner_web_url: 'tel:123' } } });

    await expect(payNow()).rejects.toBe('ERROR_SHOPEE_PAY');
    expect(backend.requests('getPaymentUrl')[0].headers.voucher_code).toBe(sent);
    expect(submitOrder).toHaveBeenCalledTimes(1);
  });

  it("tells of no failure when ShopeePay's web page cannot be had for an order that turns out to be paid", async () => {
    const { backend } = await startPaying('shopeepay');
    installApps(false);
    backend.failOnce('getPaymentUrl', { body: { status: 1, data: {} } });
    submitOrder.mockResolvedValue('paid');
    await expect(payNow()).rejects.toBe(ORDER_PAID);
  });

  it("never leaves a former payment's address in the draft", async () => {
    await startPaying('vabca');
    dispatch(setOrderPayment({ redirectUrl: 'https://former.example' }));
    await payNow();
    expect(getState().order.draft.payment).toMatchObject({ redirectUrl: '', vaNumber: expect.stringMatching(/^\d+$/) });
  });

  it("refuses to pay an earlier order's detail", async () => {
    const { backend } = await startPaying('pulsa');
    dispatch(setOrderIdSelected(holdOrder(backend.world).orderId));
    await expect(payNow()).rejects.toBe(ORDER_NOT_LOADED);
    expect(chargesOf(backend.world)).toEqual([]);
  });
});

describe('the paid check', () => {
  it.each([{ cutOff: 'after' as const }, { without: ['status'] }])(
    'leads to the result after an answer like %j',
    async failure => {
      const { backend, moves } = await startPaying('pulsa');
      backend.failOnce('getPaymentUrl', failure);
      await expect(payNow()).rejects.toBe(ORDER_PAID);
      expect(moves).toMatchObject([toResult]);
      expect(popup()).toBeUndefined();
    },
  );

  it.each([
    ['shows the number to pay to that a lost answer has brought', 'open', 'after'],
    ['shows no former number for a request that was lost', 'pending', 'before'],
  ] as const)('%s', async (_, state, cutOff) => {
    const { backend, moves } = await startPaying('vabca');
    dispatch(setOrderIdSelected(holdOrder(backend.world, { state }).orderId));
    await dispatch(loadOrderToPay());
    backend.failOnce('getPaymentUrl', { cutOff });
    await payNow().catch(() => {});
    const isSent = cutOff === 'after';
    expect(moves).toMatchObject(isSent ? [toResult] : []);
    expect(popup()).toBe(isSent ? undefined : 'popup.title.default');
    expect(getState().order.draft.payment?.vaNumber).toBe(isSent ? bankOf(backend.world).payments[0].code : undefined);
  });

  it('neither pays nor re-creates while it gets no answer, and finds the payment afterwards', async () => {
    const scene = await startPaying('pulsa');
    const { backend, moves, order } = scene;
    backend.failOnce('getPaymentUrl', { cutOff: 'after' });
    const lift = backend.fail('getOrderDetail', { httpStatus: 504, body: { status: 504 } });

    await expect(payNow()).rejects.toBe(PAYMENT_UNCHECKED);
    await expect(payNow()).rejects.toBe(PAYMENT_UNCHECKED);
    expect(await dispatch(recreateOrder(recipeFor(scene)))).toBe('unchecked');
    expect(popup()).toBe('popup.title.paymentUnchecked');
    expect(getState().order.orderIdSelected).toBe(order.orderId);

    lift();
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 0 }));
    await expect(payNow()).rejects.toBe(ORDER_PAID);
    expect(moves).toMatchObject([toResult]);
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);
  });

  it.each([
    ['maintenance', { body: { status: '10099' } }],
    ['a dead session', { body: { status: '1003' } }],
    ["a gateway's time-out", { body: { status: 504 } }],
    ['too many requests', { httpStatus: 429, body: { status: 429 } }],
    ["a gateway's missing page", { httpStatus: 404, body: { status: 404 } }],
  ])('takes %s for no answer', async (_, failure) => {
    const { backend } = await startPaying('pulsa');
    backend.failOnce('getPaymentUrl', { cutOff: 'after' });
    backend.fail('getOrderDetail', failure);
    await expect(payNow()).rejects.toBe(PAYMENT_UNCHECKED);
  });

  it('takes an order for unpaid that has expired, also where that comes with an HTTP error', async () => {
    const { backend } = await startPaying('pulsa');
    backend.failOnce('getPaymentUrl', { cutOff: 'before' });
    backend.fail('getOrderDetail', { httpStatus: 400, body: { status: 3, is_expired: 1 } });
    await expect(payNow()).rejects.toBe(NETWORK_ERROR);
  });

  it('lets an unpaid order be tried again, and leaves a voucher that was just chosen', async () => {
    const { backend } = await startPaying('pulsa');
    backend.failOnce('getPaymentUrl', { cutOff: 'before' });
    dispatch(setOrderVoucher({ data: { voucher_code: 'NEW' } }));
    await expect(payNow()).rejects.toBe(NETWORK_ERROR);
    expect(popup()).toBe('popup.title.default');
    expect(getState().order.draft.voucher).toEqual({ data: { voucher_code: 'NEW' } });
    await payNow();
    expect(chargesOf(backend.world)).toHaveLength(1);
  });

  it.each([
    ['a new payment', 0, () => payNow()],
    ['a new payment', 2, () => payNow()],
    ["the page's load", 0, () => dispatch(loadOrderToPay())],
  ])('finds a late payment of a replaced order at %s after %d hours', async (_, hours, step) => {
    const scene = await startPaying('vabca');
    await dispatch(getPaymentUrl());
    expect(await dispatch(recreateOrder(recipeFor(scene)))).toBe('created');
    const later = Date.now() + hours * 3_600_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    pay(scene.backend.world);

    await expect(step()).rejects.toBe(ORDER_PAID);
    expect(scene.moves).toMatchObject([toResult]);
    expect(getState().order).toMatchObject({ orderIdSelected: scene.order.orderId, detail: { payment_status: '00' } });
  });

  it('finds one that an earlier run of the app has begun', async () => {
    const scene = await startPaying('gopay');
    const { orderId } = holdOrder(scene.backend.world, { state: 'pending' });
    dispatch(setOrderIdSelected(orderId));
    await dispatch(loadOrderToPay());
    expect(await dispatch(recreateOrder(recipeFor(scene)))).toBe('created');
    pay(scene.backend.world);
    await expect(dispatch(loadOrderToPay())).rejects.toBe(ORDER_PAID);
    expect(getState().order.orderIdSelected).toBe(orderId);
  });

  it('finds a payment by credit for which the server needed longer than the phone has waited', async () => {
    const { backend, account, order, moves } = await startPaying('pulsa');
    backend.failOnce('getPaymentUrl', { httpStatus: 504, notJson: true });
    const payment = payNow();
    await until(() => backend.requests('getPaymentUrl').length);
    const call = { world: backend.world, account, inLanguage: <Text>(id: Text) => id };
    setTimeout(() => pay(backend.world, openPayment(call, order, 'pulsa')), 1000);
    await expect(payment).rejects.toBe(ORDER_PAID);
    expect(moves).toMatchObject([toResult]);
    expect(popup()).toBeUndefined();
  });

  it('gives OVO time to confirm after its request has failed', async () => {
    const { backend, moves } = await startPaying('ovo');
    await dispatch(getPaymentUrl({ url: getState().order.draft.payment?.url?.replace(/ovo$/, 'vabca') }));
    backend.failOnce('getPaymentUrl', { body: { status: 0, message: 'timeout' } });
    const payLate = () => void setTimeout(() => pay(backend.world), 1000);
    await expect(dispatch(getPaymentUrlOVO({ headers: { msisdn: '081234567890' } }, payLate))).rejects.toBe(ORDER_PAID);
    expect(moves).toMatchObject([toResult]);
  });

  it.each<[string, Recreation, number, string | undefined]>([
    ['a payment that could not be checked', 'unchecked', 25_000, undefined],
    ['an order made anew', 'created', 25_000, 'popup.title.paymentFailed'],
    ['one that costs more by now', 'created', 30_000, 'popup.title.orderChanged'],
  ])(
    'tells after a refusal by OVO of %s',
    async (_, recreation, payment_amount, told) => {
      const { method } = await startPaying('ovo');
      submitOrder.mockImplementation(async () => {
        dispatch(setOrderDetail({ ...getState().order.detail!, payment_amount }));
        return recreation;
      });
      const payment = { phone: 'unknown', method, submitOrder, untilInFront: async () => {}, onFailed() {} };
      await dispatch(payWithOvo(payment)).catch((failure: unknown) => expect(isHandled(failure)).toBe(true));
      expect(popup()).toBe(told);
    },
    10_000,
  );
});

describe('an open payment', () => {
  const closeApp = async () => {
    resetStore({ profile: getState().profile });
    await restoreStoredState();
  };

  /** Another order on the screen, paid with credit, as after a visit to the shop. */
  async function chooseAnother({ backend, method }: Scene) {
    const { orderId } = holdOrder(backend.world, { products: [demoProducts.monthly] });
    dispatch(beginErrand());
    dispatch(setOrderIdSelected(orderId));
    await dispatch(loadOrderToPay());
    dispatch(setOrderPayment({ type: 'pulsa', url: method.url?.replace(/\w+$/, 'pulsa') }));
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 500_000 }));
  }

  const EARLIER = 'popup.title.earlierPayment';
  const amounts = ({ backend }: Scene) => chargesOf(backend.world).map(({ amount }) => amount);

  it.each<[string, { cutOff: 'after' } | undefined, boolean, number]>([
    ['accepted', undefined, false, 0],
    ['accepted before the app was closed', undefined, true, 50],
    ['unanswered before the app was closed', { cutOff: 'after' }, true, 0],
  ])('that was %s is told of before another order is paid', async (_, fault, isClosed, minutes) => {
    const scene = await startPaying('gopay');
    if (fault) scene.backend.failOnce('getPaymentUrl', fault);
    await dispatch(getPaymentUrlGoPay()).catch(() => {});
    pay(scene.backend.world);
    const later = Date.now() + minutes * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    if (isClosed) await closeApp();

    await chooseAnother(scene);
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    expect(getState().popup).toMatchObject({ title: EARLIER, descParams: { amount: '25.000' } });
    expect(amounts(scene)).toEqual([25_000]);
    getState().popup.onPressLeft?.();
    await payNow();
    expect(amounts(scene)).toEqual([25_000, 55_000]);
  });

  it('is not told of once the user has seen its result', async () => {
    const scene = await startPaying('pulsa');
    await payNow();
    await dispatch(settlePayment(scene.order.orderId));
    await chooseAnother(scene);
    await payNow();
    expect(amounts(scene)).toEqual([25_000, 55_000]);
  });

  it('stays one when another wallet refuses the same order', async () => {
    const scene = await startPaying('gopay');
    await dispatch(getPaymentUrlGoPay());
    scene.backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'REFUSED' } });
    await expect(dispatch(getPaymentUrl())).rejects.toMatchObject({ error_code: 'REFUSED' });
    pay(scene.backend.world);
    await chooseAnother(scene);
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    expect(popup()).toBe(EARLIER);
  });

  it.each([
    ['refused', { body: { status: 0, error_code: 'REFUSED' } }],
    ['lost', { cutOff: 'before' as const }],
  ])('in a wallet is warned of once, also when the payment after it is %s', async (_, fault) => {
    const scene = await startPaying('gopay');
    await dispatch(getPaymentUrlGoPay());
    dispatch(setOrderPayment({ type: 'pulsa', url: scene.method.url?.replace(/\w+$/, 'pulsa') }));
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    expect(popup()).toBe('paymentConfirmation.processing.changeTitle');
    getState().popup.onPressLeft?.();

    scene.backend.failOnce('getPaymentUrl', fault);
    await expect(payNow()).rejects.not.toBe(PAYMENT_NOT_SENT);
    await payNow();
    expect(amounts(scene)).toEqual([25_000]);
  });

  it('in a second wallet, whose answer was lost, is warned of too', async () => {
    const scene = await startPaying('gopay');
    const change = (type: string) => dispatch(setOrderPayment({ type, url: scene.method.url?.replace(/\w+$/, type) }));
    await dispatch(getPaymentUrlGoPay());
    change('linkaja');
    await expect(dispatch(getPaymentUrl())).rejects.toBe(PAYMENT_NOT_SENT);
    getState().popup.onPressLeft?.();

    scene.backend.failOnce('getPaymentUrl', { cutOff: 'after' });
    await expect(dispatch(getPaymentUrl())).rejects.not.toBe(PAYMENT_NOT_SENT);
    change('pulsa');
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    expect(popup()).toBe('paymentConfirmation.processing.changeTitle');
  });

  it('that the server never tells of keeps the user from paying for no longer than an hour', async () => {
    const scene = await startPaying('pulsa');
    scene.backend.failOnce('getPaymentUrl', { cutOff: 'before' });
    await expect(payNow()).rejects.toBe(NETWORK_ERROR);
    await chooseAnother(scene);
    scene.backend.fail('getOrderDetail', { httpStatus: 503 });
    await expect(payNow()).rejects.toBe(PAYMENT_UNCHECKED);
    const anHourLater = Date.now() + 3_600_000;
    jest.spyOn(Date, 'now').mockReturnValue(anHourLater);
    await payNow();
    expect(amounts(scene)).toEqual([55_000]);
  });
});

describe('an open request', () => {
  it('lets nothing else be sent or re-created, and ends its hold even when its step is called off', async () => {
    const scene = await startPaying('vabca');
    const release = scene.backend.hold('getPaymentUrl');
    const call = startCall(
      getPaymentUrl(),
      () => true,
      () => {},
    );
    await until(() => scene.backend.requests('getPaymentUrl').length);

    await expect(dispatch(getPaymentUrl())).rejects.toBe(PAYMENT_NOT_SENT);
    expect(await dispatch(recreateOrder(recipeFor(scene)))).toBe('unchecked');
    call.callOff();
    release();
    await until(() => getState().payment.requestErrand === null);
    expect(scene.backend.requests('getPaymentUrl')).toHaveLength(1);
  });

  it('is not sent for a user who has left meanwhile', async () => {
    const { backend } = await startPaying('pulsa');
    const step = reqGetPaymentURL({ from: 'PAYMENTVODAZO', submitOrder });
    const outcome = await new Promise(resolve => startCall(step, () => true, resolve).leave());
    expect(outcome).toEqual({ isDone: false, failure: PAYMENT_NOT_SENT });
    expect(chargesOf(backend.world)).toEqual([]);
  });
});

describe('a re-creation', () => {
  it('hands a refusal to a voucher page, and tells all others what it means', async () => {
    const { backend } = await startPaying('pulsa');
    const restore = backend.fail('createOrder', { body: { status: 0, message: 'voucher', error_code: 'VOUCH002' } });
    const recipe = { create: postCreateOrder({ body: {} }) };

    await expect(dispatch(recreateOrder(recipe, true))).rejects.toMatchObject({ error_code: 'VOUCH002' });
    expect(popup()).toBeUndefined();
    expect(await dispatch(recreateOrder(recipe))).toBe('failed');
    expect(popup()).toBe('popup.title.default');
    restore();
    backend.fail('createOrder', { body: { status: 0, message: 'fail to release number' } });
    expect(await dispatch(recreateOrder(recipe))).toBe('failed');
    expect(popup()).toBe('popup.title.expiredOrder');
  });

  it('that fails without the refused voucher too leaves the draft of a join basket as it was', async () => {
    await startPaying('pulsa');
    const voucher = { data: { voucher_code: 'HEMAT5' } };
    const price = { addon: 10_000, credits: 25_000 };
    dispatch(setOrder({ addon: { 202: true }, credits: { 25000: true }, price, voucher }));
    dispatch(setSelectedVoucherPaymentDraft({ voucher_code: 'HEMAT5' }));
    const before = getState();
    const nothing = { addons: {}, credits: {}, price_addons: 0, price_credits: 0 };
    const place = jest.fn().mockRejectedValueOnce({ message: 'invalid voucher' }).mockRejectedValueOnce(NETWORK_ERROR);
    const submit = () => dispatch(recreateOrder({ create: placeChanged(() => place()) }));
    await expect(dispatch(saveCartEdit(nothing, submit))).rejects.toBe('failed');
    expect(place).toHaveBeenCalledTimes(2);
    expect([getState().order.draft, getState().voucher]).toEqual([before.order.draft, before.voucher]);
  });

  it('leaves nothing to pay when the new order cannot be loaded', async () => {
    const scene = await startPaying('pulsa');
    scene.backend.failOnce('getOrderDetail', { cutOff: 'before' });
    expect(await dispatch(recreateOrder(recipeFor(scene)))).toBe('failed');
    await expect(payNow()).rejects.toBe(ORDER_NOT_LOADED);
  });

  it('before the payment keeps the chosen method, and reserves the goods of each new order', async () => {
    const scene = await startPaying('pulsa');
    const { backend } = scene;
    const holdGoods = () => holdOrder(backend.world, { products: [demoProducts.shirt] }).orderId;
    const dropOrder = () => dispatch(notePlacedOrder({ shelf: 'basket', orderId: null }));
    async function placeGoods() {
      const orderId = holdGoods();
      dispatch(notePlacedOrder({ shelf: 'basket', orderId }));
      dispatch(setOrderIdSelected(orderId));
      await dispatch(loadOrderToPay());
    }
    submitOrder.mockImplementation(async () => {
      await placeGoods();
      dispatch(setOrderPayment({ type: 'ovo', url: 'the preferred wallet' }));
      return 'created';
    });
    await placeGoods();
    holdGoods();
    dropOrder();

    const run = jest.fn((step: Thunk<unknown>) => dispatch(step));
    const ask = (payOn: () => unknown) => async () => {
      dropOrder();
      await payOn();
      return true;
    };
    await dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run, ask, onChooseVoucher() {} }));
    expect(submitOrder).toHaveBeenCalledTimes(2);
    expect(chargesOf(backend.world)).toMatchObject([{ channel: 'pulsa', amount: 108_000 }]);
  });

  it('waits for word about the line, and takes nothing from one that waits for its new SIM card', async () => {
    const { backend, account } = await startPaying('pulsa');
    simRequestOf(account).status = Status.approved;
    const answer = backend.hold('checkStatusChangeSIM');
    void dispatch(checkSimRequest());
    await until(() => backend.requests('checkStatusChangeSIM').length);
    const payment = dispatch(payOrder({ from: 'PAYMENTAUTORENEWAL', submitOrder, run() {}, onChooseVoucher() {} }));
    await new Promise(resolve => setTimeout(resolve, 100));
    answer();
    await payment;
    expect([getState().setting.isShowPopupSuspendReqSim, chargesOf(backend.world)]).toEqual([true, []]);
  });

  it.each<[string, (scene: Scene) => unknown]>([
    [
      'while word about it hangs',
      async ({ backend }) => {
        backend.hold('checkStatusChangeSIM');
        void dispatch(checkSimRequest());
        await until(() => backend.requests('checkStatusChangeSIM').length);
      },
    ],
    [
      'whose new SIM card has begun to work',
      async ({ account }) => {
        simRequestOf(account).status = Status.approved;
        await dispatch(checkSimRequest());
        simRequestOf(account).status = Status.none;
      },
    ],
  ])('lets a line pay %s', async (_, prepare) => {
    const scene = await startPaying('pulsa');
    await prepare(scene);
    await dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} }));
    expect(chargesOf(scene.backend.world)).toHaveLength(1);
  });

  it.each([
    ['the same order, when no other has come since', undefined, false],
    ['the same order, when another device has ordered what replaces none of its kind', 'subscription', false],
    ['one made anew, when another device has ordered since', 'open', false],
    ['one made anew, when the refusal was of the code for it', 'open', true],
    ['one made anew, once the user has read that another device has paid for an order', 'paid', false],
  ] as const)('follows a refusal with %s', async (_, newer, hasCode) => {
    const scene = await startPaying('pulsa');
    const { backend, account, order, moves } = scene;
    account.otp_setting = Number(hasCode);
    switchOn('ESB_OTP_PURCHASE');
    const isReplaced = newer === 'open' || newer === 'paid';
    if (isReplaced) holdOrder(backend.world, { state: newer, method: 'vabca' });
    else backend.failOnce('getPaymentUrl', { body: { status: 0 } });
    if (newer === 'subscription') holdOrder(backend.world, { kind: 'autorenewal' });
    submitOrder.mockImplementation(() => dispatch(recreateOrder(recipeFor(scene))));
    const press = () => dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} }));

    await press();
    expect(popup()).toBe(newer === 'paid' ? 'popup.title.earlierPayment' : 'popup.title.default');
    expect(submitOrder).not.toHaveBeenCalled();
    getState().popup.onPressLeft?.();
    await press();
    const { orderIdSelected: orderId } = getState().order;
    expect(orderId === order.orderId).toBe(!isReplaced);
    expect(moves).toMatchObject([{ name: hasCode ? 'OTPPULSA' : 'PAYMENTCONFIRMATION' }]);
    const charged = chargesOf(backend.world).filter(({ channel }) => channel === 'pulsa');
    expect(charged).toMatchObject(hasCode ? [] : [{ orderId }]);
  });

  it.each([
    ['has failed is followed by the newer one, which the user sees first', 'failed', 'popup.title.orderChanged', 1],
    ['waits for its money is paid, since a newer one leaves that alone', 'pending', undefined, 0],
  ] as const)('of an order that no draft describes and that %s', async (_, state, title, paid) => {
    const { backend } = await startPaying('vabca');
    const orders = [holdOrder(backend.world, { state, method: 'vamandiri' }), holdOrder(backend.world)];
    for (const { orderId } of orders) dispatch(notePlacedOrder({ orderId, shelf: 'basket' }));
    dispatch(setOrderIdSelected(orders[0].orderId));
    await dispatch(loadOrderToPay());
    submitOrder.mockImplementation(() => dispatch(recreateOrder({ reload: loadOrderToPay() })));
    const press = () => dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} }));

    await press();
    expect(popup()).toBe(title);
    await press();
    expect(waitingPayments(backend.world).at(-1)).toMatchObject({ channel: 'vabca', orderId: orders[paid].orderId });
  });

  it('of an order that no draft describes tells that it is over, once a newer one was paid', async () => {
    const { backend, moves } = await startPaying('vabca');
    const orders = (['failed', 'paid'] as const).map(state => holdOrder(backend.world, { state }));
    for (const { orderId } of orders) dispatch(notePlacedOrder({ orderId, shelf: 'basket' }));
    dispatch(setOrderIdSelected(orders[0].orderId));
    await dispatch(loadOrderToPay());
    expect(await dispatch(recreateOrder({ reload: loadOrderToPay() }))).toBe('failed');
    expect([popup(), moves]).toEqual(['popup.title.expiredOrder', []]);
  });

  it('of an order that no draft describes takes its late payment for none of the newer one', async () => {
    const { backend, account, moves } = await startPaying('vabca');
    const [former, newer] = (['failed', 'open'] as const).map(state => holdOrder(backend.world, { state }));
    for (const { orderId } of [former, newer]) dispatch(notePlacedOrder({ orderId, shelf: 'basket' }));
    dispatch(setOrderIdSelected(former.orderId));
    await dispatch(loadOrderToPay());
    await dispatch(recreateOrder({ reload: loadOrderToPay() }));
    settleOrder(backend.world, account, former, 'paid');
    await expect(payNow()).rejects.toBe(PAYMENT_NOT_SENT);
    expect([popup(), moves]).toEqual(['popup.title.earlierPayment', []]);
  });

  it('does not follow what only a gateway has said, since the payment may still go through', async () => {
    const { backend } = await startPaying('vabca');
    holdOrder(backend.world);
    backend.failOnce('getPaymentUrl', { body: { message: 'Bad gateway' }, httpStatus: 502 });
    for (const recreations of [0, 0, 1]) {
      await expect(payNow()).rejects.toBeTruthy();
      expect(submitOrder).toHaveBeenCalledTimes(recreations);
    }
  });

  it('does not follow the refusal of a code for an order that waits for its money, since a newer one leaves that alone', async () => {
    const { backend } = await startPaying('pulsa');
    dispatch(setOrderIdSelected(holdOrder(backend.world, { state: 'pending' }).orderId));
    holdOrder(backend.world);
    await dispatch(loadOrderToPay());
    backend.failOnce('reqOtpPulsa', { body: { status: 0, error_code: '6001' } });
    await expect(dispatch(getFirstCode())).rejects.toMatchObject({ error_code: '6001' });
    expect(mayBeReplaced(getState())).toBe(false);
  });

  it('does not follow from a late word of another device, once the user has ordered anew', async () => {
    const { backend } = await startPaying('vabca');
    holdOrder(backend.world);
    const answer = backend.hold('getOrderDetail');
    const noting = dispatch(noteNewerOrder({ status: 0 }));
    dispatch(notePlacedOrder({ orderId: 'own', shelf: 'basket' }));
    dispatch(setOrderIdSelected('own'));
    answer();
    await noting;
    expect(mayBeReplaced(getState())).toBe(false);
  });

  it('comes before a payment by Jenius too, whose form stays open after the refusal', async () => {
    const scene = await startPaying('jenius');
    for (const orderId of [scene.order.orderId, 'newer']) dispatch(notePlacedOrder({ orderId, shelf: 'basket' }));
    submitOrder.mockImplementation(() => dispatch(recreateOrder(recipeFor(scene))));
    await dispatch(payWithJenius('$sari', { submitOrder, untilInFront: async () => {} }));
    const { orderIdSelected } = getState().order;
    expect(orderIdSelected).not.toBe(scene.order.orderId);
    expect(bankOf(scene.backend.world).payments).toMatchObject([{ orderId: orderIdSelected }]);
  });

  it('takes no amount that has risen while the page asked something', async () => {
    const { backend, order } = await startPaying('pulsa');
    const steps: Promise<unknown>[] = [];
    const run = (step: Thunk<unknown>) => steps.push(dispatch(step));
    let answer = () => {};
    const ask = (payOn: () => unknown) => async () => {
      answer = () => void payOn();
      return true;
    };
    await dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run, ask, onChooseVoucher() {} }));
    order.items[0].plan_price += 5_000;
    answer();
    await Promise.all(steps);
    expect([popup(), chargesOf(backend.world)]).toEqual(['popup.title.orderChanged', []]);
    answer();
    await Promise.all(steps);
    expect(chargesOf(backend.world)).toMatchObject([{ amount: 30_000 }]);
  });

  it('takes no amount that has risen while a code was typed, and leaves the code for the next press', async () => {
    const { backend, order, method } = await startPaying('pulsa');
    const lines = jest.spyOn(backend.world, 'log');
    await dispatch(getFirstCode());
    const code = / code (\d{6}) /.exec(String(lines.mock.calls.at(-1)))?.[1] ?? '';
    const actions = { clearCode() {}, requestCode() {} };
    const confirm = () => dispatch(confirmAndPay(code, method.url, actions, { current: '' }));
    order.items[0].plan_price += 5_000;
    await confirm();
    expect([popup(), backend.requests('reqValidateOtpPulsa')]).toEqual(['popup.title.orderChanged', []]);
    await confirm();
    expect(chargesOf(backend.world)).toMatchObject([{ amount: 30_000 }]);
  });

  it('names no voucher that the user has gone on without, though another code was refused meanwhile', async () => {
    const { backend, order } = await startPaying('pulsa');
    order.voucher = { code: demoVouchers.fixed, discount: 5_000 };
    await dispatch(loadOrderToPay());
    dispatch(clearOrderVoucher());
    backend.failOnce('reqOtpPulsa', { body: { status: 0 } });
    expect(await dispatch(resendOtp({ clearCode() {}, requestCode() {} }))).toBe(false);
    expect(getState().order.draft.voucher).toBeNull();
  });

  it('names no voucher that the user has gone on without, though the page asked something meanwhile', async () => {
    const { backend, order } = await startPaying('pulsa');
    order.voucher = { code: demoVouchers.fixed, discount: 5_000 };
    await dispatch(loadOrderToPay());
    const steps: Promise<unknown>[] = [];
    const run = (step: Thunk<unknown>) => steps.push(dispatch(step));
    const ask = (payOn: () => unknown) => async () => Boolean(payOn());
    await dispatch(
      payOrder({ from: 'PAYMENTVODAZO', submitOrder, run, ask, onChooseVoucher() {} }, { hasNoVoucher: true }),
    );
    await Promise.all(steps);
    expect(backend.requests('getPaymentUrl').map(({ headers }) => headers.voucher_code)).toEqual([undefined]);
  });

  it('that is refused for its voucher leaves what the page has to ask for the next try', async () => {
    const { order } = await startPaying('pulsa');
    for (const orderId of [order.orderId, 'newer']) dispatch(notePlacedOrder({ orderId, shelf: 'renew' }));
    submitOrder.mockRejectedValueOnce(VOUCHER_REFUSED);
    const ask = jest.fn(() => async () => true);
    const steps: Promise<unknown>[] = [];
    const run = (step: Thunk<unknown>) => steps.push(dispatch(step));
    await dispatch(payOrder({ from: 'PAYMENTGIFT', submitOrder, run, ask, onChooseVoucher() {} }));
    expect(popup()).toBe('popup.title.voucherEmpty');
    getState().popup.onPressLeft?.();
    await Promise.all(steps);
    expect(ask).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['created', undefined, null],
    ['failed', undefined, { voucher_code: 'HEMAT' }],
    ['failed', 'newer', null],
  ] as const)(
    'that has %s (ordered meanwhile: %s) leaves the removed voucher as %j',
    async (outcome, newer, voucher) => {
      await startPaying('pulsa');
      dispatch(setSelectedVoucherPaymentDraft({ voucher_code: 'HEMAT' }));
      const submit = async () => {
        if (newer) dispatch(setOrderIdSelected(newer));
        return outcome;
      };
      await dispatch(removeVoucher(submit));
      expect(getState().voucher.selectedVoucherPaymentDraft).toEqual(voucher);
    },
  );
});

describe('the linked wallet', () => {
  async function withDana(fields: Partial<ReturnType<typeof danaOf>> = {}) {
    const scene = await startPaying('');
    Object.assign(danaOf(scene.account), { isLinked: true, isPreferred: true, ...fields });
    switchOn('LINK_PAYMENT');
    installApps(true);
    const methods = () => dispatch(fetchMethods({ order_id: scene.order.orderId }, {}));
    return { ...scene, load: () => dispatch(getDataEwalletList(methods())) };
  }

  it('is preselected, also when the methods come last, and pays through its link', async () => {
    const { backend, load, moves } = await withDana();
    const sendMethods = backend.hold('getPaymentList');
    const loading = load();
    await dispatch(getEwalletList());
    await dispatch(refreshDanaBalance());
    sendMethods();
    await loading;
    await payNow();
    expect(backend.requests('leaPaymentPay')).toHaveLength(1);
    expect(getState().order.draft.payment?.redirectUrl).toBeTruthy();
    expect(moves).toMatchObject([{ name: 'PAYMENTDANA' }]);
  });

  it('is not asked for more than it holds, until it has been topped up', async () => {
    const { account, load, moves } = await withDana({ balance: 1 });
    await load();
    await expect(payNow()).rejects.toBe('EWALLET_NOT_ENOUGH');
    danaOf(account).balance = 500_000;
    await payNow();
    expect(moves).toMatchObject([{ name: 'PAYMENTDANA' }]);
  });

  it('keeps the session that its balance has renewed, also for somebody who has left the page', async () => {
    const { backend } = await withDana();
    backend.failOnce('leaPaymentDanaBalance', { body: { status: 1, bearer_token: 'renewed' } });
    startCall(getEwalletDanaBalance(), () => true, jest.fn()).callOff();
    await waitFor(() => expect(getState().profile.bearerToken).toBe('renewed'));
  });

  it('keeps the session that its payment renews while its balance is asked for', async () => {
    const { backend, account, load, moves } = await withDana();
    await load();
    const former = String(getState().profile.bearerToken);
    const bearer_token = backend.accounts.issueToken(account);
    const body = { status: 1, data: { checkoutUrl: 'https://dana.example/pay' }, bearer_token };
    const release = backend.hold('leaPaymentPay', { body });
    const payment = payNow();
    await until(() => backend.requests('leaPaymentPay').length);
    backend.accounts.revokeToken(former);
    const balance = dispatch(getEwalletDanaBalance());
    await new Promise(resolve => setTimeout(resolve, 100));
    release();
    await payment;
    await expect(balance).resolves.toBeTruthy();
    expect(backend.accounts.withToken(String(getState().profile.bearerToken))).toBe(account);
    expect(moves).toMatchObject([{ name: 'PAYMENTDANA' }]);
  });

  it('that has just been linked is not asked to be linked, though the known list is older', async () => {
    const { backend, account, load } = await withDana({ isLinked: false });
    await load();
    danaOf(account).isLinked = true;
    dispatch(setOrderPayment({ type: 'dana' }));
    await dispatch(payOrder({ from: 'PAYMENTGIFT', submitOrder, run() {}, onChooseVoucher() {} }));
    expect(popup()).toBeUndefined();
    expect(backend.requests('leaPaymentPay')).toHaveLength(1);
  });

  it('that counts as unlinked is soon asked to be linked while the list hangs', async () => {
    const { backend, load } = await withDana({ isLinked: false });
    await load();
    const release = backend.hold('leaPaymentList');
    dispatch(setOrderPayment({ type: 'dana' }));
    await dispatch(payOrder({ from: 'PAYMENTGIFT', submitOrder, run() {}, onChooseVoucher() {} }));
    expect([popup(), getState().modal.isShow]).toEqual(['linkPayment.popup.bindingDana.title', false]);
    release();
  });

  it.each([
    ['has lapsed', 'PAYMENTGIFT', 'linkPayment.popup.relinkEwalletEntryPoint.title', 0],
    ['has lapsed', 'PAYMENTREQSIM', 'linkPayment.popup.relinkEwalletEntryPoint.title', 0],
    ['was ended on another device', 'PAYMENTGIFT', 'linkPayment.popup.bindingDana.title', 0],
    ['was ended on another device', 'PAYMENTREQSIM', 'popup.title.default', 1],
  ] as const)('whose link %s, on %s, shows "%s", and the next press sends %d', async (end, from, title, sent) => {
    const { backend, account, load } = await withDana();
    await load();
    if (end === 'has lapsed') danaOf(account).lapsedTokens.push(String(getState().profile.bearerToken));
    else danaOf(account).isLinked = false;
    const press = () => dispatch(payOrder({ from, submitOrder, run() {}, onChooseVoucher() {} }));
    await press();
    expect(popup()).toBe(title);
    await press();
    expect(backend.requests('getPaymentUrl')).toHaveLength(sent);
  });

  it('says that its link has lapsed also while its balance hangs', async () => {
    const { backend, account, load } = await withDana();
    await load();
    danaOf(account).lapsedTokens.push(String(getState().profile.bearerToken));
    const release = backend.hold('leaPaymentDanaBalance');
    await dispatch(payOrder({ from: 'PAYMENTGIFT', submitOrder, run() {}, onChooseVoucher() {} }));
    expect(popup()).toBe('linkPayment.popup.relinkEwalletEntryPoint.title');
    release();
  });

  it('lifts the cover when it has no payment address', async () => {
    const { backend } = await withDana();
    backend.failOnce('leaPaymentList', { without: ['data.*.payment_url'] });
    await dispatch(getEwalletList());
    dispatch(setOrderPayment({ type: 'dana' }));
    await expect(payNow()).rejects.toBe('CHECKOUT_URL_NOT_FOUND');
    expect(getState().modal.isShow).toBe(false);
  });

  it.each([
    ['please relog', 4, true, ''],
    ['wallet not verified', 1, false, 'dana'],
  ])('answers "%s" after %d reads of the balance', async (message, reads, isNeedRelink, chosen) => {
    const { backend, load } = await withDana();
    backend.fail('leaPaymentDanaBalance', { body: { status: 0, message } });
    await load();
    expect(backend.requests('leaPaymentDanaBalance')).toHaveLength(reads);
    expect(getState().ewallet.ewalletList.dana).toMatchObject({ balance: 'ERROR', isLoading: false, isNeedRelink });

    // The next payment page knows of it.
    dispatch(setOrderPayment({ type: '' }));
    await load();
    expect(getState().order.draft.payment?.type).toBe(chosen);
  });
});

it.each([
  [{ minimum_payment: 5000 }, 'ovo'],
  [{ minimum_payment: 5001 }, 'pulsa'],
  [{ is_maintenance: 'true' }, 'pulsa'],
  [{ is_error: true }, 'pulsa'],
])('takes a last method with %j or the default: %s', async (fields, type) => {
  const { backend } = await startPaying('pulsa');
  const data = { last_payment: { type: 'ovo', ...fields }, default_payment: { type: 'pulsa' } };
  backend.failOnce('getPaymentLast', { body: { status: 1, data } });
  expect(await dispatch(getPaymentLast({ props: { payment_amount: 5000 } }))).toMatchObject({ type });
});

it.each([
  [{ status: 1 }, true],
  [{}, true],
  [{ status: 0 }, false],
  [{ status: 3 }, false],
  ['<html>Bad gateway</html>', false],
])('takes %j for an accepted code: %s', (answer, isAccepted) => {
  expect(isCodeAccepted(answer as CodeAnswer)).toBe(isAccepted);
});

const GENERIC = 'popup.title.default';
const CODE_FAILED = 'otp.popup.failedTitle';

it('chooses a method no longer that has gone under maintenance', async () => {
  const { backend, order } = await startPaying('vabca');
  await dispatch(getPaymentList({ order_id: order.orderId }));
  bankOf(backend.world).maintenance = ['vabca'];
  await dispatch(payOrder({ from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} }));
  expect(popup()).toBe(GENERIC);
  expect(getState().order.draft.payment).toMatchObject({ type: '', url: '' });
});

it.each([
  ['PAYMENTIJOIN', false],
  ['PAYMENTVODAZO', true],
] as const)('loads the methods of %s under the cover: %s', async (from, isCovered) => {
  const { backend } = await startPaying('pulsa');
  const sendMethods = backend.hold('getPaymentList');
  const asked = backend.requests('getPaymentList').length;
  const load = dispatch(loadPaymentPage({ from }));
  await until(() => backend.requests('getPaymentList').length > asked);
  const { isShow } = getState().modal;
  sendMethods();
  expect(await load).toBe(true);
  expect([isShow, getState().modal.isShow]).toEqual([isCovered, false]);
});

it('leads home from a page whose order has lapsed meanwhile', async () => {
  const { moves, order } = await startPaying('pulsa');
  order.expiresAt = 0;
  await expect(dispatch(loadPaymentPage({ from: 'PAYMENTVODAZO' }))).rejects.toBeTruthy();
  expect(popup()).toBe('popup.title.expiredOrder');
  getState().popup.onPressLeft?.();
  expect(moves).toMatchObject([{ type: 'RESET', name: 'DASHBOARD' }]);
});

it('takes an ended sale out of an order, and nothing out of a cart that is about something else', async () => {
  const { backend, order } = await startPaying('pulsa');
  jest.spyOn(navigationReference, 'canGoBack').mockReturnValue(false);
  flashSaleOf(backend.world).closesAt = Date.now() - 1;
  await dispatch(storeOrderDetail(sampleDetail({ order_id: order.orderId, is_flash_sale: true })));
  dispatch(setOrder({ bundle: null, bundleFS: { 401: true } }));
  dispatch(setOrderBundleToCart({ data: { 103: true }, price: 25_000 }));
  expect(await dispatch(stopIfSaleEnded('renew'))).toBe(true);
  getState().popup.onPressLeft?.();
  expect(getState().order).toMatchObject({ draft: { bundleFS: null }, cart: { bundle: { 103: true } } });
});

it('keeps the code that an order waits on when its sale has ended', async () => {
  const { backend } = await startPaying('vabca');
  const { orderId } = holdOrder(backend.world, { state: 'pending', products: [demoProducts.salePackage] });
  dispatch(setOrderIdSelected(orderId));
  await dispatch(loadOrderToPay());
  flashSaleOf(backend.world).closesAt = Date.now() - 1;
  const payment = { from: 'PAYMENTVODAZO', submitOrder, run() {}, onChooseVoucher() {} } as const;
  await dispatch(payOrder({ ...payment, isChangePaymentMethod: true }));
  expect(popup()).toBe('flashsale.popupTimeUp.title');
  expect(backend.requests('changePaymentMethod')).toEqual([]);
});

it('says so when the payment of a SIM request or a redeem is refused, also while the methods hang', async () => {
  const { backend } = await startPaying('pulsa');
  const sendMethods = backend.hold('getPaymentList');
  backend.failOnce('getPaymentUrl', { body: { status: 0, error_code: 'REFUSED' } });
  const asked = backend.requests('getPaymentList').length;
  const payment = dispatch(payOrder({ from: 'PAYMENTREDEEM', submitOrder, run() {}, onChooseVoucher() {} }));
  await until(() => backend.requests('getPaymentList').length > asked);
  const isCovered = getState().modal.isShow;
  await payment;
  expect(popup()).toBe(CODE_FAILED);
  expect([isCovered, getState().modal.isShow]).toEqual([true, false]);

  // Soon the list may be another payment page's.
  const pause = () => new Promise(resolve => setTimeout(resolve, 500));
  await pause();
  sendMethods();
  await pause();
  expect(getState().payment.categories).toEqual([]);
});

it.each([
  [ORDER_PAID, undefined, undefined, undefined],
  [{ error_code: 'VOUCH002' }, 'voucher', 'voucher', CODE_FAILED],
  [{ message: 'voucher' }, 'voucher', 'voucher', GENERIC],
  [{ error_code: 'ERRFS-0009' }, 'soldOut', 'soldOut', CODE_FAILED],
  [{ error_code: 'ERRFS-0001' }, GENERIC, GENERIC, CODE_FAILED],
  [{ error_code: 'SC0001' }, GENERIC, GENERIC, CODE_FAILED],
  [{ error_code: '6001' }, 'otp.popup.threeTimesSubmitTitle', GENERIC, 'otp.popup.threeTimesSubmitTitle'],
  ['CREDIT_NOT_ENOUGH', ...Array(3).fill('popup.title.transferCreditNotEnough')],
])('answers %j with %s when renewing, %s when joining and %s elsewhere', async (failure, ...expected) => {
  const shown = [];
  for (const page of ['PAYMENTVODAZO', 'PAYMENTIJOIN', 'PAYMENTREDEEM'] as const) {
    resetStore();
    let handled: string | undefined;
    const { shop, takesVouchers, untoldCodes } = kindOf(page);
    const onVoucher = takesVouchers && (() => (handled = 'voucher'));
    const onSoldOut = shop && (() => (handled = 'soldOut'));
    await dispatch(showRefusal(failure, { onVoucher, onSoldOut, untoldCodes }));
    shown.push(handled ?? popup());
  }
  expect(shown).toEqual(expected);
});

it('lists what is sold out of the order that was refused, whatever has been opened since', async () => {
  resetStore();
  const orderOf = (plan_id: number) => setOrderDetail(sampleDetail({ items: [sampleItem({ plan_id })] }));
  dispatch(orderOf(401));
  const refused = errandInView(getState());
  dispatch(beginErrand());
  dispatch(orderOf(402));

  const failure = { error_code: 'ERRFS-0009', data: { campaigns: [{ packages: [{ id: 401, status: 'FAILURE' }] }] } };
  const onSoldOut = jest.fn();
  await dispatch(inErrand(refused, showRefusal(failure, { onSoldOut })));
  expect(onSoldOut).toHaveBeenCalledWith([expect.objectContaining({ plan_id: 401, isSold: true })]);
});
