import { startTestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { getProductRecommendation } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import { orderInOneTap } from '@/features/checkout/oneTapOrder';
import type { BundleItem } from '@/store/catalogueRecords';
import { setOrder, setOrderNonTelcoToCart } from '@/store/slices/order';
import { clearProduct } from '@/store/slices/products';
import { store } from '@/store/store';
import { announceObstacle, showRecommendation } from './steps';

const { dispatch, getState } = store;

test.each(['package', 'topping'] as const)('one tap orders the %s alone, from an emptied catalogue', async kind => {
  const backend = await startTestBackend();
  await backend.signIn();
  const [item] = await dispatch(getProductRecommendation());
  await dispatch(getTopping({ path: 'vodazo' }));
  const product = kind === 'package' ? { kind, item } : { kind, item: getState().products.addonData[202] };
  const shirt = { sku: '', stock: 1, weight: 200, attribute: [], merchandise_id: '51', variant_id: '5101' };
  const goods = { 501: { id: '501', selected: shirt } };
  dispatch(setOrder({ bundle: { 103: true }, addon: { 205: true }, credits: { 25000: true }, nontelco: goods }));
  dispatch(setOrderNonTelcoToCart({ data: goods, price: 99_000 }));
  dispatch(clearProduct());

  await dispatch(orderInOneTap(product));
  expect(backend.requests('createOrder')[0].body).toMatchObject({
    item: [{ plan_id: product.item.id }],
    payment_amount: kind === 'package' ? 65_000 : 10_000,
  });
  expect(getState().order.cart.nontelco).toEqual(goods);
});

test.each([
  ['package', 400],
  ['topping', 503],
] as const)('a %s whose price has changed is ordered at the new one, after HTTP %i', async (kind, httpStatus) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const [item] = await dispatch(getProductRecommendation());
  const topping = (await dispatch(getTopping({ path: 'vodazo' })))[202];
  const product = kind === 'package' ? { kind, item } : { kind, item: topping };
  // A popup would lie over the page of the second order.
  backend.failOnce('createOrder', { httpStatus });
  await dispatch(orderInOneTap({ ...product, item: { ...product.item, price: 1000 } } as typeof product));
  expect(getState().popup.isShow).toBe(false);
  const amounts = backend.requests('createOrder').map(({ body }) => body.payment_amount);
  expect(amounts).toEqual([1000, product.item.price]);
});

test("the sheet's button buys a package with a notice only once that is accepted", async () => {
  resetStore();
  const buy = jest.fn();
  const item = { id: 7, isPopup: true, popup: { title: 'FUP', desc: 'plain', htmlDesc: '<b>rich</b>' } } as BundleItem;
  await dispatch(showRecommendation(item, buy));
  await getState().products.detail.onPressPrimary?.();
  expect(getState().popup).toMatchObject({ isShow: true, desc: '<b>rich</b>', isDescHtml: true });
  expect(buy).not.toHaveBeenCalled();

  getState().popup.onPressLeft?.();
  expect([buy.mock.calls, getState().products.detail.forceClose]).toEqual([[[item]], true]);
});

test.each([
  ['10102', true, 'MAINTENANCE_VODAZO', 4, 'maintenance'],
  ['10101', true, 'MAINTENANCE_RODUZ_ONLY', 6, 'suspension'],
  ['10101', false, 'MAINTENANCE_VODAZO', 0, 'nothing'],
  ['10100', true, 'MAINTENANCE_RODUZ_ONLY', 0, 'nothing'],
])('code %s, partial %s, notice %s, SIM request %d: %s', (maintenanceCode, partialMaintenance, name, status, shown) => {
  const notice = { name, image: '', title_id: 'Tutup', title_en: 'Closed', desc_id: '', desc_en: '' };
  resetStore({
    profile: { isActivated: true },
    setting: { maintenanceCode, partialMaintenance, partialMaintenanceContent: [notice] },
    simcard: { statusRequestSIM: { ...getState().simcard.statusRequestSIM, status } },
  });
  expect(dispatch(announceObstacle())).toBe(shown !== 'nothing');
  expect(getState().setting).toMatchObject({
    partialMaintenancePopup: shown === 'maintenance' ? { visible: true, title: 'Tutup' } : { visible: false },
    isShowPopupSuspendReqSim: shown === 'suspension',
  });
});
