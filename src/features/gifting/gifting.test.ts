import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend } from '@test/backend';
import { recordMoves } from '@test/paying';
import { getCreditsGift } from '@/features/catalogue/creditActions';
import { getPackages } from '@/features/catalogue/packageActions';
import { getOrderDetail } from '@/features/orders/actions';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { fetchPaymentList } from '@/features/payment/methods/actions';
import { loadPaymentPage } from '@/features/payment/methods/pageLoad';
import { pay } from '@/features/payment/paying';
import {
  orderCredit,
  setCreditFeeGift,
  setDetailGift,
  setGiftType,
  setOrder,
  setOrderIdSelected,
  setOrderPayment,
} from '@/store/slices/order';
import { doNothing } from '@/store/shapes';
import { setPlanRemaining } from '@/store/slices/planRemaining';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { demoProducts } from '../../../sandbox/features/catalogue/products';
import { lineOf } from '../../../sandbox/features/line/state';
import { holdOrder, type HeldOrder } from '../../../sandbox/features/orders/held';
import { demoVouchers, findVoucher } from '../../../sandbox/features/orders/vouchers';
import { chargesOf } from '../../../sandbox/features/payments/bank';
import { getGiftOrderFee, postGiftOrder } from './actions';
import { orderGift } from './catalogue/choosing';
import { giftSteps } from './payment/paying';
import { getValidateNumberTransformer } from './records';
import { approveRequest } from './requests/answering';

const { dispatch, getState } = store;
const pageFor = (isRequest: boolean) => ({ ...giftSteps(isRequest), from: 'PAYMENTGIFT' }) as const;
const gift = pageFor(false);
const payGift = (run: (step: Thunk<unknown>) => unknown, page = gift) =>
  pay({ ...page, submitOrder: jest.fn(), run, onChooseVoucher() {} });

test.each([
  [{ is_slva_prepaid_user: '1', maximum_request_per_day: 1 }, true, true],
  [{ is_slva_prepaid_user: 'true', maximum_request_per_day: '0' }, false, false],
])('the flags of %j', (data, isSlvaPrepaidUser, maximumRequestPerDay) => {
  const answer = { status: 1, data, is_kelvo_user: 1, reqLanguage: 'id' } as const;
  expect(getValidateNumberTransformer(answer)).toMatchObject({
    isSlvaPrepaidUser,
    maximumRequestPerDay,
    isKelvoUser: true,
    provider: { icon: '', name: '' },
  });
});

describe('credit that is given away for credit', () => {
  async function startTransfer() {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    const backend = await startTestBackend();
    const { account } = await backend.signIn();
    recordMoves();
    await dispatch(getPackages());
    await dispatch(getCreditsGift());
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 250_000 }));
    dispatch(setGiftType('Send'));
    dispatch(setDetailGift({ phone: `0${demoNumbers.friend.slice(2)}`, note: 'Buat kamu' }));
    dispatch(orderCredit({ data: { 10000: true }, price: 10_000 }));
    const order_id = await dispatch(placeOrder('gift', { post: postGiftOrder }));
    await dispatch(getOrderDetail({ headers: { order_type: 'gift' } }));
    const { others } = await dispatch(fetchPaymentList({ headers: { order_id } }));
    dispatch(setOrderPayment(others.find(({ type }) => type === 'pulsa') ?? {}));
    const confirmed: Promise<unknown>[] = [];
    const run = (step: Thunk<unknown>) => confirmed.push(dispatch(step));
    return { backend, account, pay: () => dispatch(payGift(run)), confirmed };
  }

  test.each([
    ['a fee that the server has not named yet', undefined, 'popup.title.feeCreditGift', '1.000'],
    ['no fee', { body: { status: 1, data: 0 } }, 'popup.title.feeCreditGift', '0'],
    ['a fee that the server leaves out', { body: { status: 1, data: null } }, 'popup.title.default', undefined],
    ['a fee that cannot be had', { httpStatus: 500 }, 'popup.title.default', undefined],
    ['a fee that is refused', { body: { status: 0, error_code: 'GFERR001' } }, 'popup.title.default', undefined],
  ])('asks about %s', async (_, failure, title, fee) => {
    const { backend, pay } = await startTransfer();
    if (failure) backend.failOnce('getGiftOrderFee', failure);
    await pay();
    expect(getState().popup).toMatchObject({ isShow: true, title });
    expect(getState().popup.titleParams?.fee).toBe(fee);
    expect(chargesOf(backend.world)).toEqual([]);
  });

  test.each([
    ['too little credit for amount and fee', 10_999, 'popup.title.transferCreditNotEnough', []],
    ['just enough', 11_000, undefined, [11_000]],
  ])('with %s', async (_, credits, title, amounts) => {
    const { backend, account, pay, confirmed } = await startTransfer();
    appSettingsOf(backend.world).switches.ESB_OTP_PURCHASE = false;
    await dispatch(getGiftOrderFee());
    await pay();
    lineOf(account).credit = credits;
    // Topped up outside the app, if it is enough.
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 10_999 }));
    const { onPressLeft } = getState().popup;
    dispatch(clearPopUp());
    onPressLeft?.();
    expect(getState().modal.isShow).toBe(true);
    await Promise.all(confirmed);
    expect(getState().popup.isShow ? getState().popup.title : undefined).toBe(title);
    expect(chargesOf(backend.world).map(({ amount }) => amount)).toEqual(amounts);
  });

  test.each([
    ['the least that has to remain', 12_000, undefined, 'popup.title.transferCreditMinimum'],
    ['too little credit, where that is unknown', 12_000, { httpStatus: 500 }, 'popup.title.transferCreditNotEnough'],
    ['too little credit, where enough would remain', 90_000, undefined, 'popup.title.transferCreditNotEnough'],
  ])('a refusal for what would remain tells %s', async (_, credits, failure, title) => {
    const { backend, account, pay, confirmed } = await startTransfer();
    lineOf(account).credit = credits;
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits }));
    await pay();
    if (failure) backend.fail('getConfig', failure);
    backend.fail('postGiftEligibility', { body: { status: 0, message: 'low_balance_gift' } });
    getState().popup.onPressLeft?.();
    await Promise.all(confirmed);
    expect(getState().popup).toMatchObject({ isShow: true, title });
  });

  test('a refusal keeps the cover up while the credit is read anew', async () => {
    const { backend, pay, confirmed } = await startTransfer();
    await pay();
    dispatch(setPlanRemaining({ ...getState().planRemaining, credits: 1 }));
    backend.fail('postGiftEligibility', { body: { status: 0, message: 'refused' } });
    const sendCredit = backend.hold('getPlanRemaining');
    getState().popup.onPressLeft?.();
    await waitFor(() => expect(backend.requests('getPlanRemaining')).toHaveLength(1));
    expect(getState().modal.isShow).toBe(true);
    sendCredit();
    await Promise.all(confirmed);
    expect(getState().modal.isShow).toBe(false);
  });

  test('an approved request asks for its own fee', async () => {
    const { pay } = await startTransfer();
    const { draft, detail } = getState().order;
    dispatch(setCreditFeeGift(1_500));
    dispatch(approveRequest(detail!));
    dispatch(setOrderPayment(draft.payment ?? {}));
    await pay();
    expect(getState().popup.titleParams?.fee).toBe('1.000');
  });
});

describe('among other orders', () => {
  const unlisted = { report: doNothing, loadPrices: async () => {} };

  async function select(held: HeldOrder) {
    const backend = await startTestBackend();
    await backend.signIn();
    recordMoves();
    await dispatch(getPackages());
    const { orderId } = holdOrder(backend.world, held);
    dispatch(setOrderIdSelected(orderId));
    return { backend, orderId };
  }

  test('a gift is ordered though the order before it is paid', async () => {
    const { backend } = await select({ state: 'paid' });
    await dispatch(getOrderDetail());
    const choice = { ...unlisted, group: 'bundle', key: demoProducts.weekly, price: 25_000 } as const;
    dispatch(setDetailGift({ phone: '085100000002', note: '' }));
    await dispatch(orderGift(choice, { isRequest: false, isEdit: false }));
    expect(backend.requests('postGiftOrder')).toHaveLength(1);
  });

  test('credit is given away though its fee is not known yet', async () => {
    const { backend } = await select({});
    await dispatch(getCreditsGift());
    backend.fail('getGiftOrderFee', { cutOff: 'before' });
    dispatch(setDetailGift({ phone: '085100000002', note: '' }));
    const choice = { ...unlisted, group: 'credits', key: 10_000, price: 10_000 } as const;
    await dispatch(orderGift(choice, { isRequest: false, isEdit: false }));
    expect(backend.requests('postGiftOrder')).toHaveLength(1);
  });

  test('a pending gift that is opened is ordered anew as it was', async () => {
    const { backend } = await select({ kind: 'gift', state: 'pending', products: [demoProducts.monthly] });
    dispatch(setOrder({ orderId: 'KV-1', bundle: { [demoProducts.weekly]: true } }));
    await dispatch(loadPaymentPage(gift));
    await dispatch(placeOrder('gift', { post: postGiftOrder }));
    expect(backend.requests('postGiftOrder')).toMatchObject([
      { body: { b_party_msisdn: demoNumbers.friend, item: [{ plan_id: demoProducts.monthly }] } },
    ]);
  });

  test('a voucher that has run out is asked about, and the gift then paid without it', async () => {
    const { backend } = await select({ kind: 'gift', voucher: demoVouchers.fixed });
    await dispatch(loadPaymentPage(gift));
    const methods = getState().payment.categories.flatMap(({ payment }) => payment);
    dispatch(setOrderPayment(methods.find(({ type }) => type === 'vabca') ?? {}));
    findVoucher(backend.world, demoVouchers.fixed)!.left = 0;

    const pressed: Promise<unknown>[] = [];
    const run = (step: Thunk<unknown>) => pressed.push(dispatch(step));
    await dispatch(payGift(run));
    expect(getState().popup).toMatchObject({ title: 'popup.title.voucherEmpty', descParams: { amount: '25.000' } });
    getState().popup.onPressLeft?.();
    await Promise.all(pressed);
    const codes = backend.requests('getPaymentUrl').map(({ headers }) => headers.voucher_code);
    expect(codes).toEqual([demoVouchers.fixed, undefined]);
  });

  test('what a friend has asked for is paid without a voucher', async () => {
    const { backend } = await select({ kind: 'giftRequest', voucher: demoVouchers.fixed });
    const request = pageFor(true);
    await dispatch(loadPaymentPage(request));
    const methods = getState().payment.categories.flatMap(({ payment }) => payment);
    dispatch(setOrderPayment(methods.find(({ type }) => type === 'vabca') ?? {}));
    await dispatch(payGift(dispatch, request));
    expect(backend.requests('getPaymentUrl').map(({ headers }) => headers.voucher_code)).toEqual([undefined]);
  });
});
