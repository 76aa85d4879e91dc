/*
 * Checks the amount without a voucher, and what sold-out or expired orders leave in the draft and
 * the cart. The store cases run the actions on the shared store, so each resets it before it sets
 * up its own order.
 */
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import { setPackageFlashSale, type FlashSaleItem } from '@/store/slices/flashsale';
import { setOrder, setOrderBundleToCart } from '@/store/slices/order';
import { store } from '@/store/store';
import { amountWithoutVoucher } from './amounts';
import { deleteDataOutOfStock, expiredOrderHandler, mappingListSoldoutItem, syncDraftToCart } from './orderHelper';

// The goods cost 25000. In the first row 20000 paid and 5000 off add up to that. A voucher of
// 40000 is worth more than the goods, so adding it back to the payment would overshoot: the last
// row expects 25000 + 9000 = 34000, not 49000.
test.each([
  [{ payment_amount: 20_000 }, 25_000, '5000'],
  [{ payment_amount: 0 }, 25_000, '40000'],
  [{ payment_amount: 0, delivery_cost: 9_000 }, 34_000, '40000'],
  [{ payment_amount: 9_000, delivery_cost: 9_000 }, 34_000, '40000'],
])('without its voucher an order of %j costs %d', (amounts, expected, discount_value) => {
  const voucher = { code: 12000, data: { discount_value, discount_value_type: '1' } };
  expect(amountWithoutVoucher(sampleDetail({ item_amount: 25_000, voucher, ...amounts }))).toBe(expected);
});

// The topping goes in both rows. With packages kept, the draft's 57000 stays; otherwise the price
// is summed again from the one package left, 45000.
test.each([
  [false, { 401: true }, 45_000],
  [true, { 401: true, 402: true }, 57_000],
])('what is sold out leaves draft and cart; packages kept: %s', async (keepPackages, bundleFS, price) => {
  resetStore();
  store.dispatch(setPackageFlashSale({ 401: { price: 45_000 } as FlashSaleItem }));
  const prices = { bundleFS: 57_000, addonFS: 9_000 };
  store.dispatch(setOrder({ bundleFS: { 401: true, 402: true }, addonFS: { 411: true }, price: prices }));
  const items = [
    sampleItem({ plan_id: 401 }),
    sampleItem({ plan_id: 402 }),
    sampleItem({ plan_id: 411, plan_type: 'addon' }),
  ];
  const packages = [
    { id: '411', status: 'FAILURE' },
    { id: '402', status: 'failure' },
    { id: '401', status: 'SUCCESS' },
  ];

  const list = mappingListSoldoutItem({ packages }, sampleDetail({ items })).packages;
  await store.dispatch(deleteDataOutOfStock(list, keepPackages));
  await store.dispatch(syncDraftToCart());

  const { cart } = store.getState().order;
  expect([cart.bundleFS, cart.addonFS, cart.price]).toEqual([bundleFS, {}, { bundleFS: price, addonFS: 0 }]);
});

test.each([
  ['its own package', 105, null],
  ['no package of another order', 142, { 105: true }],
])('an order that has run out takes %s out of the cart', async (_, ordered, left) => {
  resetStore();
  store.dispatch(setOrderBundleToCart({ data: { 105: true }, price: 55_000 }));
  store.dispatch(setOrder({ bundle: { [ordered]: true } }));
  await store.dispatch(expiredOrderHandler());
  // The handler only opens the popup; the cart changes when its button is pressed.
  store.getState().popup.onPressLeft?.();
  expect(store.getState().order.cart.bundle).toEqual(left);
});
