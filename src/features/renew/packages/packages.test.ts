import { getCredits } from '@/features/catalogue/creditActions';
import { getByoPackages, getProductRecommendation } from '@/features/catalogue/packageActions';
import { withRetries } from '@/features/catalogue/retries';
import { setOrderBundleToCart } from '@/store/slices/order';
import { setBundleData } from '@/store/slices/products';
import { store } from '@/store/store';
import { startTestBackend } from '@test/backend';
import { demoProducts } from '../../../../sandbox/features/catalogue/products';
import { keepingBasket } from '../basket/heldRecords';
import { validateDeeplinkCredit } from '../basket/links';
import type { ShopLink } from '../VodazoContext';
import { addOwnPackage, validateDeeplink } from './choosing';
import { loadPackages } from './loading';

const { weekly, monthly, withNotice, recommended, buildYourOwn } = demoProducts;
const load = () => store.dispatch(loadPackages(false, () => {}));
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

beforeEach(async () => (await startTestBackend()).signIn());
afterEach(() => jest.useRealTimers());

test.each([
  [slug('package?cart=', 'mingguan-seru'), [weekly, monthly], ''],
  [slug('package?cart=', monthly), [monthly], ''],
  [slug('package?checkout=', monthly), [monthly], 'submitOrder'],
  [slug('package?checkout=', withNotice), [monthly], 'notice'],
  [request(withNotice), [monthly, withNotice], 'submitOrder'],
  [slug('package?detail=', withNotice), [monthly], 'detail'],
  [slug('package?checkout=', 'racik-sendiri'), [monthly], 'openSliders'],
  [request(buildYourOwn), [monthly], 'openSliders'],
  [slug('package?checkout=', 'constructor'), [monthly], ''],
])('the link %j leaves the basket with %j and leads to "%s"', async (link, basket, sequel) => {
  await load();
  store.dispatch(setOrderBundleToCart({ data: { [monthly]: true }, price: 55_000 }));
  const seen: string[] = [];
  const note = (name: string) => () => void seen.push(name);
  const sequels = { submitOrder: note('submitOrder'), openSliders: note('openSliders'), navigateToCart: note('cart') };
  await store.dispatch(validateDeeplink(linkOf(link), sequels));

  const { order, popup, products } = store.getState();
  if (popup.isShow) seen.push('notice');
  if (products.detail.show) seen.push('detail');
  expect([Object.keys(order.cart.bundle ?? {}), seen.join()]).toEqual([basket, sequel]);
});

test('a credit link adds its amount and never takes it out', async () => {
  await store.dispatch(getCredits({ path: 'vodazo' }));
  const submitOrder = jest.fn();
  await store.dispatch(validateDeeplinkCredit(linkOf(slug('credit?cart=', '25000')), submitOrder));
  expect(submitOrder).not.toHaveBeenCalled();
  await store.dispatch(validateDeeplinkCredit(linkOf(slug('credit?checkout=', '25000')), submitOrder));
  expect(submitOrder).toHaveBeenCalledTimes(1);
  expect(store.getState().order.cart).toMatchObject({ credit: { 25000: true }, price: { credits: 25_000 } });
});

test('a load lists what was also recommended, keeps what is chosen and prices it anew', async () => {
  await store.dispatch(getProductRecommendation());
  const stale = { ...store.getState().products.bundleData[recommended], id: weekly, price: 1 };
  store.dispatch(setBundleData({ [weekly]: stale }));
  store.dispatch(setOrderBundleToCart({ data: { [weekly]: true, [recommended]: true }, price: 65_001 }));
  await load();

  const { products, order } = store.getState();
  expect(products.bundleData[weekly].isPredefined).toBe(true);
  expect(products.bundleData[recommended].isPredefined).toBe(false);
  expect(order.cart.price?.bundle).toBe(90_000);
});

test("one's own package keeps a making that it got while its record was being loaded", async () => {
  const made = { id: buildYourOwn, price: 142_000, data: 51_200, validity: 30, chargeId: '50030' };
  const loading = store.dispatch(keepingBasket(getByoPackages({ path: 'vodazo' })));
  await store.dispatch(addOwnPackage(made));
  await loading;
  expect(store.getState().products.bundleData[buildYourOwn]).toMatchObject({ ...made, slug: 'racik-sendiri' });
});

test('a failing load is tried four times, three seconds apart', async () => {
  jest.useFakeTimers();
  const start = Date.now();
  const attempts: number[] = [];
  const failing = async () => {
    attempts.push(Date.now() - start);
    throw 'not_found';
  };
  const outcome = store.dispatch(withRetries(failing)).catch((failure: unknown) => failure);
  await jest.advanceTimersByTimeAsync(20_000);
  expect([attempts, await outcome]).toEqual([[0, 3000, 6000, 9000], 'not_found']);
});
