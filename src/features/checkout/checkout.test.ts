import { waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { sampleAddress, sampleDetail, sampleItem } from '@test/orderSamples';
import { recordMoves } from '@test/paying';
import { aPackage, aTopping } from '@test/products';
import { forgetUser } from '@/features/account/session';
import { getCredits } from '@/features/catalogue/creditActions';
import { getCampaignFlashSale } from '@/features/catalogue/flashSale/actions';
import { getNonTelcoListItem } from '@/features/catalogue/goods/actions';
import { getPricePackageBYOP, storeOwnPackage } from '@/features/catalogue/ownPackage';
import { getPackages } from '@/features/catalogue/packageActions';
import { getLBOCampaign } from '@/features/nearby/lboActions';
import { pay, type Payment } from '@/features/payment/paying';
import { recreateOrder } from '@/features/payment/recreation';
import { submitCartToDraft, syncDraftToCart } from '@/features/orders/orderHelper';
import { getStatus } from '@/features/settings/status';
import { leaveByBackKey } from '@/features/paymentStatus/result/exits';
import { beginErrand, errandInView, takeUpErrand } from '@/store/errands';
import { CALLED_OFF } from '@/utils/constants';
import { setPackageFlashSale } from '@/store/slices/flashsale';
import {
  clearOrderDraft,
  setOrder,
  setOrderBundleFSToCart,
  setOrderBundleToCart,
  setOrderNonTelcoToCart,
  setOrderVoucher,
  type OrderDetail,
  type OrderDraft,
  type OrderPrice,
} from '@/store/slices/order';
import { setDefaultPopup } from '@/store/slices/popup';
import { clearProduct, setBundleData } from '@/store/slices/products';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { demoChargeId, demoProducts } from '../../../sandbox/features/catalogue/products';
import { couriersOf } from '../../../sandbox/features/delivery/couriers';
import { cities, demoOffers } from '../../../sandbox/features/locationOffers/campaigns';
import { demoVouchers, findVoucher } from '../../../sandbox/features/orders/vouchers';
import { chargesOf } from '../../../sandbox/features/payments/bank';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { chooseCourier, saveAddress } from './delivery';
import { lineOf, NO_EDITS, saveOrder, withEdits } from './editing';
import { convertItem, groupItems, shelvesOf, summaryOf } from './items';
import { findMethod, loadCheckout, openCheckout, type ShownMethod } from './loading';
import { orderDirectly } from './oneTapOrder';
import { dropSoldOutItems } from './paying';
import { loadCartPrices, submitCart } from './submitCart';

const { dispatch } = store;
const held = () => store.getState().order;
function payBy(method: ShownMethod, submitOrder: Payment['submitOrder']) {
  const shown = { method, refresh: async () => {}, chooseOther() {} };
  return dispatch(
    pay({ from: 'VODAZOCHECKOUT', shown, submitOrder, run() {}, onChooseVoucher() {} }, { isAgreed: true }),
  );
}

describe('what is shown', () => {
  const shelves = {
    ...shelvesOf(store.getState()),
    packages: {
      1: aPackage({ fakePrice: 15_000, price: 12_000 }),
      2: aPackage({ data: 10, displayData: '1 GB', isBYOP: true }),
    },
    toppings: { 8: aTopping({ displayValidity: { id: 'Semalam', en: 'One night' } }) },
  };
  const reduced = sampleItem({ plan_id: 1, plan_price: 12_000 });
  const voucher = (code: number, discount_value_type: string, discount_value = '10') => ({
    code,
    data: { discount_value, discount_value_type },
  });

  test.each<[string, Partial<OrderDetail>, object]>([
    ['a reduced item', { payment_amount: 12_000 }, { subtotal: 15_000, discount: 3_000 }],
    ['shipping', { payment_amount: 21_000, shipping_fee: 9_000 }, { subtotal: 15_000, shippingFee: 9_000 }],
    ['a percentage', { payment_amount: 10_800, voucher: voucher(1, '2') }, { subtotal: 15_000, discount: 4_200 }],
    ['a voucher worth more', { payment_amount: 0, voucher: voucher(1, '1', '40000') }, { subtotal: 15_000 }],
    ['a voucher that took nothing off', { payment_amount: 12_000, voucher: voucher(12001, '2') }, { discount: 3_000 }],
  ])('the summary adds up with %s', (_, order, expected) => {
    const items = [convertItem(reduced, shelves, 'id')];
    expect(summaryOf(sampleDetail({ item_amount: 12_000, ...order }), items)).toMatchObject(expected);
  });

  test('goods come first, and a built package stands with the others', () => {
    const items = [
      reduced,
      sampleItem({ plan_id: 8, plan_type: 'addon' }),
      sampleItem({ plan_id: 2, plan_type: 'package-byo' }),
      { ...sampleItem({ plan_id: 2, plan_type: 'package-byo' }), data: 20, validity: 3 },
      sampleItem({ plan_id: 1, is_nontelco: '1' }),
    ];
    const groups = groupItems(items.map(item => convertItem(item, shelves, 'en')));
    expect(groups.map(({ plan_type, items }) => [plan_type, ...items.map(item => item.quota)])).toEqual([
      ['nontelco', undefined],
      ['package', '7 GB', '10 GB', '20 GB'],
      ['addon', '2 GB'],
    ]);
    expect(groups[2].items[0].validity).toBe('One night');
  });

  test('equal credits leave together', () => {
    const credits = [5_000, 5_000, 10_000].map((plan_price, plan_id) =>
      sampleItem({ plan_type: 'credit', plan_id, plan_price }),
    );
    expect(withEdits(credits, { ...NO_EDITS, removed: [lineOf(credits[0])] })).toEqual([credits[2]]);
  });
});

describe('what was chosen at a price that has changed since is ordered at the new one', () => {
  beforeEach(async () => {
    const backend = await startTestBackend();
    await backend.signIn();
    // The order waits three seconds for today's prices. On a cold cache it takes longer to compile what loads them.
    await dispatch(getPackages({ path: 'vodazo' }));
    await dispatch(getCampaignFlashSale({ path: 'vodazo' }));
  });

  async function expectOrderAt(price: OrderPrice) {
    await expect(dispatch(submitCart())).rejects.toBeTruthy();
    expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.priceChanged' });
    await dispatch(submitCart());
    expect(held().draft.price).toMatchObject(price);
  }

  test('a package of the sale', async () => {
    const id = demoProducts.salePackage;
    const { packageDataFS } = store.getState().flashsale;
    dispatch(setPackageFlashSale({ ...packageDataFS, [id]: { ...packageDataFS[id], price: 1_000 } }));
    dispatch(setOrderBundleFSToCart({ data: { [id]: true }, price: 1_000 }));
    await expectOrderAt({ bundleFS: packageDataFS[id].price });
  });

  test("a package of one's own, which the open cart shows at that too", async () => {
    const priced = await dispatch(getPricePackageBYOP({ dataQuota: 10_240, validity: 30 }));
    const { id } = await dispatch(storeOwnPackage({ ...priced, price: 1_000 }));
    dispatch(setOrderBundleToCart({ data: { [id]: true }, price: 1_000 }));
    await expectOrderAt({ bundle: priced.price });

    await dispatch(storeOwnPackage({ ...priced, price: 1_000 }));
    dispatch(clearOrderDraft());
    await dispatch(loadCartPrices);
    expect(store.getState().products.known.packages[id].price).toBe(priced.price);
  });
});

describe('a package that is no longer sold is told of', () => {
  let backend: TestBackend;
  beforeEach(async () => {
    backend = await startTestBackend();
    await backend.signIn();
  });

  async function expectWord(order: Thunk<unknown>) {
    await expect(dispatch(order)).rejects.toBeTruthy();
    expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.packageGone' });
  }

  test("where it is one's own, in the shop and when it is bought again", async () => {
    const priced = await dispatch(getPricePackageBYOP({ dataQuota: 10_240, validity: 30 }));
    const { id } = await dispatch(storeOwnPackage({ ...priced, data: 10_000, chargeId: 'gone' }));
    dispatch(setOrderBundleToCart({ data: { [id]: true }, price: priced.price }));
    await expectWord(submitCart());
    dispatch(setDefaultPopup(false));
    await expectWord(orderDirectly(submitCartToDraft()));
  });

  test('at each press where the list has lost it', async () => {
    await dispatch(getPackages({ path: 'vodazo' }));
    dispatch(setOrderBundleToCart({ data: { [demoProducts.weekly]: true }, price: 25_000 }));
    backend.fail('createOrder', { body: { status: 0 } });
    backend.fail('getPredefinedpackages', { body: { status: 1, data: [] } });
    await expectWord(submitCart());
    dispatch(setDefaultPopup(false));
    await expectWord(submitCart());
  });

  test('but not while its list is lost', async () => {
    await dispatch(getPackages({ path: 'vodazo' }));
    dispatch(clearProduct());
    dispatch(setOrderBundleToCart({ data: { [demoProducts.weekly]: true }, price: 25_000 }));
    backend.fail('createOrder', { body: { status: 0 } });
    backend.fail('getPredefinedpackages', { httpStatus: 500 });
    await expect(dispatch(submitCart())).rejects.toBeTruthy();
    expect(store.getState().popup.isShow).toBe(false);
  });
});

describe('making the order anew', () => {
  const { shirt, weekly, monthly, buildYourOwn, soldOutSalePackage } = demoProducts;
  const selected = { sku: '', stock: 1, weight: 200, attribute: [], merchandise_id: '51', variant_id: '5101' };
  const goods = { [shirt]: { id: shirt, selected } };
  const shipped = {
    nontelco: goods,
    delivery: {
      address: sampleAddress,
      logistic: { type: 'jne-reg', shippingFee: 9_000, deliveryCost: 9_000, weight: 200 },
    },
    price: { logistic: 9_000 },
  };

  async function ordered(draft: Partial<OrderDraft>) {
    const backend = await startTestBackend();
    await backend.signIn();
    recordMoves();
    jest.spyOn(console, 'log').mockImplementation(() => {});
    const shop = { path: 'vodazo' };
    await Promise.all([
      dispatch(getPackages(shop)),
      dispatch(getCredits(shop)),
      dispatch(getCampaignFlashSale(shop)),
      dispatch(getNonTelcoListItem()),
    ]);
    const built = aPackage({ id: buildYourOwn, price: 42_000, isBYOP: true, chargeId: demoChargeId });
    dispatch(setBundleData({ [buildYourOwn]: built }));
    dispatch(setOrder(draft));
    await dispatch(syncDraftToCart());
    await dispatch(placeOrder('renew'));
    const { items } = await dispatch(loadCheckout);
    return { backend, items, method: await dispatch(findMethod) };
  }

  test('a new address takes the place of the old one in the order, which loses its courier', async () => {
    const { backend } = await ordered(shipped);
    await dispatch(saveAddress({ ...sampleAddress, address: 'Jl. Braga 5', zipCode: '40111' }));
    await dispatch(openCheckout);

    expect(backend.requests('createOrder').at(-1)?.body.item).toMatchObject([
      { shipping_information: { shipping_receiver_address: 'Jl. Braga 5', shipping_fee: 0 } },
    ]);
    expect(held().detail?.payment_amount).toBe(99_000);
    expect(held().draft.delivery?.logistic.type).toBeUndefined();
  });

  test('the order is shown while the list of all products hangs', async () => {
    const { backend } = await ordered({ bundle: { [weekly]: true } });
    const release = backend.hold('getCatalogProduct');
    await dispatch(openCheckout);
    release();
  });

  test('a save keeps a built package, and leaves other goods in the cart and out of the order', async () => {
    const { items } = await ordered({ bundle: { [weekly]: true, [buildYourOwn]: true }, credits: { 25000: true } });
    dispatch(setOrderNonTelcoToCart({ data: goods, price: 99_000 }));
    await dispatch(
      saveOrder(
        items.filter(item => item.plan_id !== weekly),
        loadCheckout,
      ),
    );

    expect(held().detail?.items.map(item => item.plan_type)).toEqual(['package-byo', 'credit']);
    expect(held().cart).toMatchObject({
      nontelco: goods,
      price: { bundle: 42_000, credits: 25_000, nontelco: 99_000 },
    });
  });

  test('a save leaves a cart alone that is about something else', async () => {
    const { items } = await ordered({ bundle: { [weekly]: true }, credits: { 25000: true } });
    dispatch(setOrderBundleToCart({ data: { [monthly]: true }, price: 55_000 }));
    const { cart } = held();
    expect(await dispatch(saveOrder(items.slice(0, 1), loadCheckout))).toMatchObject({ isMade: true });
    expect(held().detail?.items).toHaveLength(1);
    expect(held().cart).toMatchObject(cart);
  });

  test('a save that is refused late leaves alone what has been chosen in the shop since', async () => {
    const { backend, items } = await ordered({ bundle: { [weekly]: true }, credits: { 25000: true } });
    const chosen = { data: { [monthly]: true }, price: 55_000 };
    backend.failOnce('createOrder', { delay: 300, body: { status: 0 } });
    const saving = dispatch(saveOrder(items.slice(0, 1)));
    await waitFor(() => expect(backend.requests('createOrder')).toHaveLength(2));
    dispatch(setOrderBundleToCart(chosen));
    await saving;
    expect(held().cart.bundle).toEqual(chosen.data);
  });

  test('a save that ends after a logout leaves nothing to the next user', async () => {
    const { backend, items } = await ordered(shipped);
    const release = backend.hold('createOrder');
    const saving = dispatch(saveOrder(items));
    await waitFor(() => expect(backend.requests('createOrder')).toHaveLength(2));
    await dispatch(forgetUser());
    release();
    await saving;
    expect(held().draft).toMatchObject({ delivery: null, nontelco: null });
  });

  test('goods are reserved again once sold-out items have left the order, which is paid once its amount was shown', async () => {
    const { backend, items, method } = await ordered({ ...shipped, bundleFS: { [soldOutSalePackage]: true } });
    const soldOut = items.map(item => ({ ...item, isSold: item.plan_id === soldOutSalePackage }));
    const submitOrder = () => dispatch(recreateOrder({ create: placeOrder('renew'), reload: loadCheckout }));
    const payments: Promise<void>[] = [];
    const onPay = () => payments.push(payBy(method, submitOrder));
    await dispatch(dropSoldOutItems(soldOut, { submitOrder, leave() {} }, onPay));
    expect(chargesOf(backend.world)).toEqual([]);
    const { descParams, onPressLeft } = store.getState().popup;
    expect(descParams).toEqual({ amount: '108.000' });
    onPressLeft?.();
    await Promise.all(payments);
    expect(chargesOf(backend.world)).toMatchObject([{ amount: 108_000 }]);
  });

  test('the voucher that has lowered the order is named by its payment, and by no later order', async () => {
    const voucher = { voucher_code: demoVouchers.fixed };
    const { backend, method } = await ordered({ bundle: { [weekly]: true }, voucher: { data: voucher } });
    dispatch(setSelectedVoucherPaymentDraft(voucher));
    await dispatch(openCheckout);
    await payBy(method, jest.fn());
    expect(backend.requests('getPaymentUrl')).toMatchObject([{ headers: voucher }]);
    expect(chargesOf(backend.world)).toMatchObject([{ amount: 20_000 }]);

    await dispatch(leaveByBackKey());
    dispatch(setOrder({ bundle: { [weekly]: true } }));
    await dispatch(placeOrder('renew'));
    expect(backend.requests('createOrder').at(-1)?.body.voucher_code).toBeNull();
  });

  test('a changed order keeps its voucher, and does without one that has run out', async () => {
    const voucher = { voucher_code: demoVouchers.fixed };
    const chosen = { bundle: { [weekly]: true }, credits: { 25000: true }, voucher: { data: voucher } };
    const { backend, items } = await ordered(chosen);
    const amount = () => held().detail?.payment_amount;
    expect(amount()).toBe(45_000);
    await dispatch(saveOrder(items.slice(0, 1), loadCheckout));
    expect(amount()).toBe(20_000);

    dispatch(setOrderBundleToCart({ data: { [weekly]: true, [monthly]: true }, price: 80_000 }));
    await dispatch(submitCart({ isEdit: true }));
    await dispatch(openCheckout);
    expect(amount()).toBe(75_000);

    Object.assign(findVoucher(backend.world, demoVouchers.fixed) ?? {}, { left: 0 });
    await dispatch(submitCart({ isEdit: true }));
    await dispatch(openCheckout);
    expect(amount()).toBe(80_000);
    expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.voucherGone' });
  });

  test.each([
    ['of the basket', 'renew', demoVouchers.fixed, true],
    ['taken off before', 'renew', undefined, false],
    ['of another kind of order', 'redeem', demoVouchers.fixed, false],
  ] as const)('an order from the shop beneath tells of a voucher %s', async (_, kind, voucher_code, isTold) => {
    await ordered({ bundle: { [weekly]: true } });
    const shop = errandInView(store.getState());
    dispatch(beginErrand());
    await dispatch(placeOrder(kind));
    dispatch(setOrderVoucher(voucher_code ? { data: { voucher_code } } : null));
    dispatch(takeUpErrand(shop));
    await dispatch(submitCart());
    expect(store.getState().popup.isShow).toBe(isTold);
    expect(held().draft.voucher).toBeNull();
  });

  test('while buying is closed, goods and a change of the order before go on, and data does not', async () => {
    const { backend } = await ordered({ bundle: { [weekly]: true } });
    appSettingsOf(backend.world).maintenanceCode = '10101';
    await dispatch(getStatus());
    await dispatch(submitCart({ isEdit: true }));
    await expect(dispatch(submitCart())).rejects.toBe(CALLED_OFF);
    dispatch(setOrderBundleToCart({ data: {}, price: 0 }));
    dispatch(setOrderNonTelcoToCart({ data: goods, price: 99_000 }));
    await dispatch(submitCart());
    const ordersOf = (...ids: string[]) => ids.map(plan_id => ({ body: { item: [{ plan_id }] } }));
    expect(backend.requests('createOrder')).toMatchObject(ordersOf(weekly, weekly, shirt));
  });

  test('goods are ordered again without a courier that no longer rides', async () => {
    const logistic = { type: 'gosend-instant', shippingFee: 20_000, deliveryCost: 20_000, weight: 200 };
    const { backend } = await ordered({ ...shipped, delivery: { address: sampleAddress, logistic } });
    couriersOf(backend.world).isInstantOff = true;
    await dispatch(submitCart());
    expect(held().draft.delivery).toMatchObject({ address: sampleAddress, logistic: { weight: 200 } });
    await dispatch(openCheckout);
    expect(held().detail?.payment_amount).toBe(99_000);
  });

  test('goods that are left in the basket since an earlier visit to the shop are sent by no courier', async () => {
    await ordered(shipped);
    dispatch(beginErrand());
    dispatch(setOrderBundleToCart({ data: { [weekly]: true }, price: 25_000 }));
    await dispatch(submitCart());
    await dispatch(openCheckout);
    expect(held().draft.delivery?.logistic.type).toBeUndefined();
    expect(held().detail?.payment_amount).toBe(124_000);
  });

  test('an offer of another city is named when it stands in the way of a courier', async () => {
    const findOffers = ({ latitude: lat, longitude: long }: (typeof cities)['Jakarta']) =>
      dispatch(getLBOCampaign({ type: 'vodazo', body: { lat, long } }));
    await ordered(shipped);
    await findOffers(cities.Jakarta);
    dispatch(setOrder({ bundle: { [demoOffers.package]: true } }));
    await dispatch(saveAddress(sampleAddress));
    await dispatch(placeOrder('renew'));
    await findOffers(cities.Bandung);

    const choice = { value: 'jne-reg', title: 'JNE', price: 0, duration: '', shippingFee: 9_000, deliveryCost: 9_000 };
    expect(await dispatch(chooseCourier(choice, loadCheckout))).toBe('failed');
    expect(store.getState().popup).toMatchObject({
      title: 'popup.title.orderElsewhere',
      descParams: { offers: 'Jakarta Ngebut' },
    });
  });

  test('a changed variant is ordered, by the same courier', async () => {
    const { items } = await ordered(shipped);
    const variants = { [lineOf(items[0])]: { ...selected, variant_id: '5102' } };
    await dispatch(saveOrder(withEdits(items, { removed: [], variants }), loadCheckout));
    expect(held().detail).toMatchObject({ payment_amount: 108_000, items: [{ merchandise: { variant_id: '5102' } }] });
  });
});
