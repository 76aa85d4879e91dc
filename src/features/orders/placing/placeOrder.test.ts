import { demoNumbers, startTestBackend } from '@test/backend';
import { sampleAddress } from '@test/orderSamples';
import { getAutorenewalPackages } from '@/features/autorenewal/actions';
import { getCredits } from '@/features/catalogue/creditActions';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { getNonTelcoListItem, postReserveStockNonTelco } from '@/features/catalogue/goods/actions';
import { getPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { mayBeReplaced } from '@/features/payment/paidCheck';
import type { LboPackage } from '@/store/catalogueRecords';
import { setLBOCampaignList } from '@/store/slices/lbo';
import {
  orderDelivery,
  setBonusDetail,
  setOrder,
  setOrderNonTelcoToCart,
  setPhoneGift,
  type OrderDraft,
} from '@/store/slices/order';
import { clearProduct, setBundleData, setLboDataToBundleData } from '@/store/slices/products';
import { setReferralCode } from '@/store/slices/referral';
import { beginErrand, errandInView, takeUpErrand } from '@/store/errands';
import { store } from '@/store/store';
import { holdOrder, type HeldOrder } from '../../../../sandbox/features/orders/held';
import { simRequestOf, Status } from '../../../../sandbox/features/simRequest/state';
import { changePaymentMethod, fetchOrderDetail, getOrderDetail, postCreateOrder } from '../actions';
import { amountDue, totalOf } from '../amounts';
import { syncDraftToCart } from '../orderHelper';
import { mappingOrderDetail } from '../rebuiltDraft';
import { createOrderGift, createOrderProduct } from './builders';
import { isSoldElsewhere } from './lines';
import { placeOrder, RECORD_MISSING, type OrderKind } from './placeOrder';

const { dispatch } = store;
const held = () => store.getState().order;

const shirt = { sku: '', stock: 1, weight: 200, attribute: [], merchandise_id: '51', variant_id: '5101' };
const goods = { 501: { id: '501', selected: shirt } };
const courier = (weight?: number, deliveryCost = 9_000) => ({
  address: sampleAddress,
  logistic: { type: 'jne-reg', shippingFee: 9_000, deliveryCost, weight },
});
const weekly = { bundle: { 103: true } };
const phone = { msisdn: '6285177001234', sessionId: 's1' };
const voucher = (voucher_code: string) => ({ data: { voucher_code } });

async function shop(draft: Partial<OrderDraft> = {}, as = demoNumbers.active) {
  const backend = await startTestBackend();
  await backend.signIn(as);
  const path = 'vodazo';
  await Promise.all([
    dispatch(getPackages({ path })),
    dispatch(getTopping({ path })),
    dispatch(getCredits({ path })),
    dispatch(getCampaignFlashSale({ path })),
    dispatch(getNonTelcoListItem()),
  ]);
  dispatch(setOrder(draft));
  if (draft.delivery) dispatch(orderDelivery({ delivery: draft.delivery, price: 9_000 }));
  return backend;
}

test.each<[string, Exclude<OrderKind, 'gift'>, Partial<OrderDraft>, number, string?]>([
  ['plans and credit', 'renew', { ...weekly, addon: { 202: true }, credits: { 25000: true } }, 60_000],
  ['a key of both shelves once', 'renew', { bundle: { 401: true }, bundleFS: { 401: true } }, 45_000],
  ['goods and their courier', 'renew', { nontelco: goods, delivery: courier(200) }, 108_000],
  ['no courier that was priced for another weight', 'renew', { nontelco: goods, delivery: courier(450) }, 99_000],
  ['no courier once the goods are gone', 'renew', { ...weekly, nontelco: {}, delivery: courier(200) }, 25_000],
  ['no bonus of an abandoned redeem', 'renew', { ...weekly, price: { bonus: 3_000 } }, 25_000],
  ['no goods in a one-tap order', 'direct', { ...weekly, nontelco: goods, delivery: courier(200) }, 25_000],
  ['a voucher', 'renew', { ...weekly, voucher: voucher('DISKON10') }, 22_500],
  [
    'a join order with its bonus and courier',
    'joinDelivery',
    { ...weekly, phone, price: { bonus: 1_000 }, delivery: courier() },
    35_000,
    demoNumbers.registered,
  ],
  [
    'only the delivery of a SIM request',
    'simDelivery',
    { ...weekly, nontelco: goods, delivery: courier(0, 4_000), price: { bundle: 25_000 } },
    4_000,
  ],
  ['a SIM that is picked up', 'simPickup', { pickup: { id: 7, sim_card_price: 10_000 } }, 10_000, demoNumbers.paid],
])('the server charges, and the screens show, %s', async (_, kind, draft, amount, ...as) => {
  const backend = await shop(draft, ...as);
  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
  const orderId = await dispatch(placeOrder(kind));
  const detail = await dispatch(getOrderDetail());

  expect(detail).toMatchObject({ order_id: orderId, payment_amount: amount });
  expect(amountDue(held().draft, detail)).toBe(amount);
});

test.each([
  ['bundle', 90_000],
  ['bundleFS', 45_000],
])('a package on both shelves costs what that of %s asks', async (shelf, amount) => {
  await shop({ [shelf]: { 401: true } });
  dispatch(setBundleData({ 401: { ...store.getState().products.bundleData[103], id: 401, price: 90_000 } }));
  expect(createOrderProduct()).toMatchObject({ payment_amount: amount, item: [{ plan_price: amount }] });
});

test('a subscription, and a gift, leave the goods in the cart', async () => {
  const backend = await shop({ nontelco: goods, autorenewal: { itemId: 103, price: 25_000 } });
  dispatch(setOrderNonTelcoToCart({ data: goods, price: 99_000 }));
  await dispatch(getAutorenewalPackages());
  dispatch(setPhoneGift('085100000002'));
  expect(createOrderGift()).toMatchObject({ b_party_msisdn: '6285100000002' });
  expect(createOrderGift().item.some(item => item.is_nontelco)).toBe(false);

  await dispatch(placeOrder('subscription'));
  await dispatch(syncDraftToCart());

  const { body } = backend.requests('createOrder')[0];
  expect(body).toMatchObject({ is_autorenewal: true, payment_amount: 25_000, item: [{ plan_id: 103 }] });
  expect(held().cart).toMatchObject({ nontelco: goods, price: { nontelco: 99_000 } });
});

test('a chosen key that no list has ever held is not posted; one from an emptied list is', async () => {
  const backend = await shop({ ...weekly, addon: { constructor: true } });
  await expect(dispatch(placeOrder('renew'))).rejects.toBe(RECORD_MISSING);
  expect(backend.requests('createOrder')).toEqual([]);
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.default' });

  dispatch(setOrder({ addon: { 202: true }, credits: { 25000: true } }));
  dispatch(clearProduct());
  await expect(dispatch(placeOrder('renew'))).resolves.toBeTruthy();
});

test('the server refuses a wrong total and a changed price, in silence; the selected order stays', async () => {
  await shop(weekly);
  const first = await dispatch(placeOrder('renew'));
  const body = { ...createOrderProduct(), payment_amount: 24_000 };
  await expect(dispatch(postCreateOrder({ body }))).rejects.toMatchObject({ message: 'payment_amount is wrong' });
  dispatch(setBundleData({ 103: { ...store.getState().products.bundleData[103], price: 1 } }));
  await expect(dispatch(placeOrder('renew'))).rejects.toMatchObject({ message: 'a price has changed' });

  expect(held().orderIdSelected).toBe(first);
  expect(store.getState()).toMatchObject({ popup: { isShow: false }, modal: { isShow: false } });
});

test.each([
  ['the price of a nearer address', 'jne-reg', '40111'],
  ['the price of a slower service', 'jne-yes', '12820'],
  ['a rider beyond the city', 'gosend-instant', '40111'],
])('goods are refused with %s', async (_, type, zipCode) => {
  const address = { ...sampleAddress, zipCode, latlong: '' };
  await shop({ nontelco: goods, delivery: { address, logistic: { ...courier(200).logistic, type } } });
  await expect(dispatch(placeOrder('renew'))).rejects.toMatchObject({ message: 'delivery_cost is wrong' });
});

test('an answer that names no order leaves none selected', async () => {
  const backend = await shop({ ...weekly, delivery: courier() });
  await dispatch(placeOrder('renew'));
  dispatch(setOrder({ delivery: courier() }));
  backend.failOnce('createOrderNewSIMActiveUser', { body: { status: 1, data: {} } });

  expect(await dispatch(placeOrder('simDelivery'))).toBeNull();
  expect(held().orderIdSelected).toBeNull();
});

test.each<[Exclude<OrderKind, 'gift'>, boolean]>([
  ['renew', true],
  ['simDelivery', false],
])('a purchase from an earlier run passes for replaced once the server has dropped it: %s', async (kind, isDropped) => {
  const backend = await shop({ ...weekly, delivery: courier() });
  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
  const earlier = holdOrder(backend.world, { state: 'open' });
  await dispatch(getOrderDetail());
  const errand = errandInView(store.getState());
  dispatch(beginErrand());
  await dispatch(placeOrder(kind));

  dispatch(takeUpErrand(errand));
  expect([earlier.state === 'superseded', mayBeReplaced(store.getState())]).toEqual([isDropped, isDropped]);
});

test('a basket counts as ordered though the answer is lost', async () => {
  const backend = await shop(weekly);
  await dispatch(syncDraftToCart());
  backend.failOnce('createOrder', { cutOff: 'after' });
  await expect(dispatch(placeOrder('renew'))).rejects.toBeTruthy();
  expect(held().cart.isOrdered).toBe(true);
});

test('a busy server shows the timeout popup', async () => {
  const backend = await shop(weekly);
  backend.failOnce('createOrder', { httpStatus: 503 });
  await expect(dispatch(placeOrder('renew'))).rejects.toBeTruthy();
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.orderTimeout' });
});

test.each([
  ['accepted', undefined, { status: 1 }, true, false],
  ['under maintenance', { status: 0, error_code: 'ERRIND001' }, 'PAYMENT_INDOMARET_MAINTENANCE', false, false],
  ['refused', { status: 0 }, 'rejected', false, true],
])('a change of method that is %s', async (_, body, outcome, isChanged, hasPopup) => {
  const backend = await shop();
  const { orderId: order_id } = holdOrder(backend.world, { state: 'pending', method: 'indomaret' });
  await dispatch(getOrderDetail({ headers: { order_id } }));
  if (body) backend.failOnce('changePaymentMethod', { body });

  const change = changePaymentMethod({ body: { order_id, user_id: store.getState().profile.id } });
  expect([await dispatch(change).catch(() => 'rejected')]).toMatchObject([outcome]);
  expect([Boolean(held().detail?.change_payment), store.getState().popup.isShow]).toEqual([isChanged, hasPopup]);
});

test.each([
  ['a newcomer', demoNumbers.registered, { voucher_code: null, referral_code: 'BIMA851' }],
  ['a subscriber, who has been invited before', demoNumbers.active, { voucher_code: 'HEMAT5' }],
])('only a referral code that is not empty takes the place of the voucher: %s', async (_, as, invited) => {
  await shop({ ...weekly, voucher: voucher('HEMAT5') }, as);
  dispatch(setBonusDetail({ price: 0 }));
  expect(createOrderProduct().voucher_code).toBe('HEMAT5');
  dispatch(setBonusDetail({ price: 0, referral_code: 'BIMA851' }));
  expect(createOrderProduct()).toMatchObject(invited);
  dispatch(setBonusDetail(null));
  dispatch(setReferralCode('BIMA851'));
  expect(createOrderProduct()).toMatchObject(invited);
});

test('a loaded order takes the former one’s voucher out of the draft', async () => {
  await shop(weekly);
  await dispatch(placeOrder('renew'));
  dispatch(setOrder({ voucher: voucher('HEMAT5') }));
  await dispatch(getOrderDetail());
  expect(createOrderProduct().voucher_code).toBeNull();
});

test('a fetch stores nothing, and the selected order beats the one that a caller names', async () => {
  const backend = await shop({ ...weekly, voucher: voucher('BESAR25') });
  const expired = holdOrder(backend.world, { state: 'expired' });
  const orderId = await dispatch(placeOrder('renew'));
  const headers = { order_id: expired.orderId };

  await expect(dispatch(fetchOrderDetail({ headers }))).rejects.toBe('expired_order');
  await expect(dispatch(fetchOrderDetail({ headers: { order_id: 'KV-0' } }))).rejects.toBe('no_transaction');
  await dispatch(fetchOrderDetail());
  expect(held()).toMatchObject({ detail: null, draft: { voucher: voucher('BESAR25') } });

  await dispatch(getOrderDetail({ headers }));
  expect(held()).toMatchObject({
    detail: { order_id: orderId, payment_amount: 25_000 },
    draft: { voucher: { code: 12001 } },
  });
});

test.each<[Exclude<OrderKind, 'gift'>, HeldOrder, number]>([
  ['renew', { products: ['101', '103', '401', '411', '302', '303', '501'] }, 227_000],
  ['joinDelivery', { kind: 'join', as: demoNumbers.registered, bonusAmount: 2_000, referralCode: 'SARI851' }, 36_000],
  ['joinPickup', { kind: 'join', as: demoNumbers.registered, by: 'booth' }, 25_000],
  ['joinPickup', { kind: 'join', as: demoNumbers.registered, by: 'indomaret' }, 25_000],
])('a draft that is rebuilt from an order costs the same again: %s %j', async (kind, fields, amount) => {
  const stale = { bundleFS: { 402: true }, nontelco: { 503: { id: '503', selected: shirt } } };
  const backend = await shop(stale, fields.as);
  holdOrder(backend.world, { ...fields, state: 'pending' });
  const before = await dispatch(getOrderDetail());
  dispatch(setOrder(mappingOrderDetail()));
  expect([before.payment_amount, totalOf(held().draft.price)]).toEqual([amount, amount]);

  await dispatch(placeOrder(kind));
  const after = await dispatch(getOrderDetail());
  expect(after).toMatchObject({
    payment_amount: amount,
    shipping_type: before.shipping_type,
    items: { length: before.items.length },
  });
  expect(Boolean(after.pay_on_premise)).toBe(Boolean(before.pay_on_premise));
});

test('the last piece is reserved for one buyer only', async () => {
  const backend = await shop({ nontelco: { 501: { id: '501', selected: { ...shirt, variant_id: '5105' } } } });
  async function reserve() {
    const order_id = (await dispatch(placeOrder('renew'))) ?? '';
    const body = { order_id, variant_id: '5105', merchandise_id: '51' };
    return (await dispatch(postReserveStockNonTelco({ body }))).isSoldout;
  }
  expect([await reserve(), await reserve()]).toEqual([false, false]);
  await backend.signIn(demoNumbers.friend);
  expect(await reserve()).toBe(true);
});

test("another city's offer is sold again once the shop lists the same package", async () => {
  await shop();
  const isElsewhere = () => isSoldElsewhere(store.getState(), 'bundle', '103');
  const offers = { packageList: [{ ...store.getState().products.known.packages['103'] }] as LboPackage[] };
  dispatch(setLBOCampaignList(offers));
  dispatch(setLboDataToBundleData(offers));
  dispatch(setLBOCampaignList({}));
  expect(isElsewhere()).toBe(true);
  await dispatch(getPackages({ path: 'vodazo' }));
  expect(isElsewhere()).toBe(false);
});
