import { waitFor } from '@testing-library/react-native';
import { getCredits } from '@/features/catalogue/creditActions';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { loadOwnPackage } from '@/features/catalogue/ownPackage';
import { getProductRecommendation } from '@/features/catalogue/packageActions';
import { getLBOCampaign } from '@/features/nearby/lboActions';
import { doNothing } from '@/store/shapes';
import { setOrderBundleToCart } from '@/store/slices/order';
import { setFeatureStatus } from '@/store/slices/setting';
import { store } from '@/store/store';
import { startTestBackend, type TestBackend } from '@test/backend';
import { demoProducts } from '../../../../sandbox/features/catalogue/products';
import { validateDeeplinkCredit, validateToppingCategoryPromo } from '../basket/links';
import type { ShopLink } from '../VodazoContext';
import { addOwnPackage, validateDeeplink } from './choosing';
import { loadPackages } from './loading';

const { weekly, monthly, withNotice, recommended, buildYourOwn, salePackage } = demoProducts;
const load = () => Promise.all([store.dispatch(loadPackages()), store.dispatch(loadOwnPackage())]);
const linkOf = (fields: Partial<ShopLink>) => ({
  type: '',
  planId: '',
  promoCategory: '',
  slugType: '',
  slugValue: '',
  ...fields,
});
const slug = (slugType: string, slugValue: string) => ({ slugType, slugValue });
const request = (planId: string) => ({ type: 'request_vodazo_package', planId });

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
});

test.each([
  [slug('package?cart=', 'mingguan-seru'), [weekly, monthly], ''],
  [slug('package?cart=', monthly), [monthly], ''],
  [slug('package?checkout=', monthly), [monthly], 'submitOrder'],
  [slug('package?checkout=', withNotice), [monthly], 'notice'],
  [request(withNotice), [monthly, withNotice], 'submitOrder'],
  [slug('package?detail=', withNotice), [monthly], 'detail'],
  [slug('package?checkout=', 'racik-sendiri'), [monthly], 'openSliders'],
  [request(buildYourOwn), [monthly], 'openSliders'],
  [slug('package?checkout=', 'constructor'), [monthly], 'gone'],
  [request('gone'), [monthly], 'gone'],
  [request(salePackage), [monthly], ''],
])('the link %j leaves the basket with %j and leads to "%s"', async (link, basket, sequel) => {
  await Promise.all([load(), store.dispatch(fetchRenewSale())]);
  store.dispatch(setOrderBundleToCart({ data: { [monthly]: true }, price: 55_000 }));
  const seen: string[] = [];
  const note = (name: string) => () => void seen.push(name);
  const sequels = { submitOrder: note('submitOrder'), openSliders: note('openSliders'), navigateToCart: note('cart') };
  await store.dispatch(validateDeeplink(linkOf(link), sequels));

  const { order, popup, products } = store.getState();
  if (popup.isShow) seen.push(popup.title === 'catalogue.gone.title' ? 'gone' : 'notice');
  if (products.detail.show) seen.push('detail');
  expect([Object.keys(order.cart.bundle ?? {}), seen.join()]).toEqual([basket, sequel]);
});

test("nothing is said to be gone while nobody knows what the user's city offers", async () => {
  store.dispatch(setFeatureStatus({ LBO_CAMPAIGN: { android: { vodazo: true }, ios: { vodazo: true } } }));
  await load();
  const isTold = async () => {
    await store.dispatch(
      validateDeeplink(linkOf(request('gone')), {
        submitOrder: doNothing,
        openSliders: doNothing,
        navigateToCart: doNothing,
      }),
    );
    return store.getState().popup.isShow;
  };
  expect(await isTold()).toBe(false);
  await store.dispatch(getLBOCampaign({ type: 'vodazo', body: { lat: -6.17, long: 106.82 } }));
  expect(await isTold()).toBe(true);
});

test('a credit link adds its amount, never takes it out, and says when that is not sold', async () => {
  await store.dispatch(getCredits({ path: 'vodazo' }));
  const submitOrder = jest.fn();
  await store.dispatch(validateDeeplinkCredit(linkOf(slug('credit?cart=', '25000')), submitOrder));
  expect(submitOrder).not.toHaveBeenCalled();
  await store.dispatch(validateDeeplinkCredit(linkOf(slug('credit?checkout=', '25000')), submitOrder));
  expect(submitOrder).toHaveBeenCalledTimes(1);
  expect(store.getState().order.cart).toMatchObject({ credit: { 25000: true }, price: { credits: 25_000 } });

  const isTold = async (link: Partial<ShopLink>) => {
    await store.dispatch(validateDeeplinkCredit(linkOf(link), submitOrder));
    return store.getState().popup.isShow;
  };
  expect([await isTold(slug('package?cart=', '1')), await isTold(slug('credit?cart=', '1'))]).toEqual([false, true]);
});

test('a link to a category of toppings that is gone says so', async () => {
  const sequel = { submitOrder: jest.fn(), pressCategory: jest.fn() };
  await store.dispatch(validateToppingCategoryPromo(linkOf(slug('topping?category=', 'gone')), sequel));
  expect(store.getState().popup.title).toBe('catalogue.gone.title');
  expect(sequel.pressCategory).not.toHaveBeenCalled();
});

test('a load brings new prices and takes out what is no longer sold; one that fails changes nothing', async () => {
  await load();
  await store.dispatch(getProductRecommendation());
  const made = { id: buildYourOwn, price: 142_000, data: 51_200, validity: 30, chargeId: '50030' };
  await store.dispatch(addOwnPackage(made));
  const data = Object.fromEntries([weekly, monthly, recommended, buildYourOwn].map(id => [id, true]));
  store.dispatch(setOrderBundleToCart({ data, price: 287_000 }));
  const before = store.getState();

  backend.failOnce('getPredefinedpackages', { body: { status: 0 } });
  await expect(load()).rejects.toBeDefined();
  expect(store.getState().order.cart).toBe(before.order.cart);
  expect(store.getState().products.bundleData[monthly]).toBe(before.products.bundleData[monthly]);

  const list = [{ id: weekly, price: 24_000, is_active: true }];
  backend.failOnce('getPredefinedpackages', { body: { status: 1, data: list } });
  await load();
  const { cart } = store.getState().order;
  expect([Object.keys(cart.bundle ?? {}), cart.price?.bundle]).toEqual([[weekly, buildYourOwn, recommended], 231_000]);
});

test('the packages wait for no headings', async () => {
  const release = backend.hold('getPackageSetting');
  expect(await store.dispatch(loadPackages())).toBe(true);
  release();
});

test('a package of both lists is a promo, whichever answer comes first', async () => {
  backend.failOnce('getPromoPackages', { body: { status: 1, data: [{ id: weekly, price: 24_000, is_active: true }] } });
  const release = backend.hold('getPredefinedpackages');
  const loading = load();
  const promo = { isPromo: true, price: 24_000 };
  await waitFor(() => expect(store.getState().products.bundleData[weekly]).toMatchObject(promo));
  release();
  await loading;
  expect(store.getState().products.bundleData[weekly]).toMatchObject(promo);
});
