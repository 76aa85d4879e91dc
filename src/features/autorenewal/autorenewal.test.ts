import { startTestBackend, type TestBackend } from '@test/backend';
import { recordMoves } from '@test/paying';
import { getPackages } from '@/features/catalogue/packageActions';
import { getStatus } from '@/features/settings/status';
import { setAutorenewalPackages, type AutorenewalPackage } from '@/store/slices/autorenewal';
import { setOrder, setOrderBundleToCart } from '@/store/slices/order';
import { store } from '@/store/store';
import { CALLED_OFF } from '@/utils/constants';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { subscribe as startRenewal } from '../../../sandbox/features/autorenewal/state';
import { demoProducts } from '../../../sandbox/features/catalogue/products';
import { getAutorenewalPackages, getAutorenewalToppings, selectAutorenewalToppingCategory } from './actions';
import {
  nextBill,
  planOf,
  runningOf,
  transformActiveSubscriptions,
  transformPackages,
  type ServerSubscription,
} from './records';
import { subscribe, unsubscribe } from './steps';

const { dispatch } = store;

const paid = (fields: Partial<ServerSubscription>) =>
  Object.values(
    transformActiveSubscriptions([{ id: 1, bss_order_id: 'BSS1', title: 'Mingguan', price: 1, ...fields }]),
  )[0];

test.each<[string, Partial<ServerSubscription>, string | undefined]>([
  ['its own date', { expiry_date: '2026-03-07 12:00:00' }, '07 Maret 2026'],
  [
    'the date for credit',
    { payment_method: 'pulsa', expiry_date: '2026-03-07 12:00:00', expiry_date_custom: '2026-03-06 12:00:00' },
    '06 Maret 2026',
  ],
  [
    'no such date with a wallet',
    { payment_method: 'dana', expiry_date: '2026-03-07 12:00:00', expiry_date_custom: '2026-03-06 12:00:00' },
    '07 Maret 2026',
  ],
  ['nothing without a date', {}, undefined],
  ['nothing for one that cannot be read', { expiry_date: 'soon' }, undefined],
])('the next bill shows %s', (_, fields, expected) => {
  expect(nextBill(paid(fields), 'id')?.date).toBe(expected);
});

test('the size stands in for a quota that the server has not worded', () => {
  expect(paid({ size: 10, unit: 'GB', display_data: '' }).displayData).toBe('10 GB');
  expect(paid({ size: 10, unit: 'GB', display_data: 'Unlimited' }).displayData).toBe('Unlimited');
});

test.each([
  ['runs on under the id of its renewal', {}, 'BSS2'],
  ['has ended, whatever else is renewed', { title: 'Bulanan' }, undefined],
  ['has ended, though a larger one of its name is renewed', { size: 12 }, undefined],
  ['has ended, though its twin runs on', { bss_order_id: 'TWIN' }, undefined],
])('a subscription whose page stayed open over a bill %s', (_, fields, bssOrderId) => {
  const listed = transformActiveSubscriptions([
    { id: 2, bss_order_id: 'BSS2', title: 'Mingguan', price: 1, ...fields },
  ]);
  expect(runningOf(listed, { TWIN: paid({}) }, paid({}))?.bssOrderId).toBe(bssOrderId);
});

test('packages stand in the order of their ids, and a link finds only what is listed', () => {
  const records = [50790, 123, '9'].map(id => ({ id, title: '', data: 1, price: 1, validity: 1 }));
  const packages = transformPackages(records);
  expect(Object.keys(packages)).toEqual(['9', '123', '50790']);
  expect(planOf(packages, '123')?.id).toBe(123);
  expect([planOf(packages, 'constructor'), planOf(packages, undefined), planOf(packages, true)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('a category with a blank in its name is offered, and opens', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  await dispatch(getAutorenewalToppings());
  const { availableToppingCategories: offered, toppingCategories: all } = store.getState().autorenewal;
  expect(offered).toHaveProperty('social_media.name', 'Social Media');
  expect(Object.keys(offered).length).toBeLessThan(Object.keys(all).length);

  await dispatch(selectAutorenewalToppingCategory(offered.social_media));
  expect(store.getState().autorenewal.activeToppings.map(({ id }) => id)).toEqual(['202', '203']);
  await dispatch(selectAutorenewalToppingCategory(null));
  expect(store.getState().autorenewal.activeToppings).toEqual([]);
});

test('a subscription is ordered alone, whatever an earlier order has left, and leaves the cart as it is', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  recordMoves();
  await Promise.all([dispatch(getPackages({ path: 'vodazo' })), dispatch(getAutorenewalPackages())]);
  dispatch(setOrder({ bundle: { [demoProducts.weekly]: true }, price: { bundle: 25_000 } }));
  dispatch(setOrderBundleToCart({ data: { [demoProducts.weekly]: true }, price: 25_000 }));
  const order = subscribe(planOf(store.getState().autorenewal.packages, demoProducts.monthly)!);
  const server = appSettingsOf(backend.world);
  server.maintenanceCode = '10101';
  await dispatch(getStatus());
  await expect(dispatch(order)).rejects.toBe(CALLED_OFF);
  server.maintenanceCode = '200';
  await dispatch(order);
  expect(backend.requests('createOrder')).toMatchObject([
    { body: { is_autorenewal: true, payment_amount: 55_000, item: [{ plan_id: Number(demoProducts.monthly) }] } },
  ]);
  expect(store.getState().order.cart.bundle).toEqual({ [demoProducts.weekly]: true });
});

test('a subscription whose price has changed is ordered at the new one', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  await dispatch(getAutorenewalPackages());
  const listed = () => planOf(store.getState().autorenewal.packages, demoProducts.monthly) as AutorenewalPackage;
  dispatch(setAutorenewalPackages({ [demoProducts.monthly]: { ...listed(), price: 50_000 } }));
  await expect(dispatch(subscribe(listed()))).rejects.toBeTruthy();
  await dispatch(subscribe(listed()));
  expect(backend.requests('createOrder').at(-1)?.body).toMatchObject({ payment_amount: 55_000 });
});

test.each<[string, (backend: TestBackend) => unknown]>([
  ['nothing gets an answer', backend => backend.failAll({ httpStatus: 503 })],
  ['only the request is cut off', backend => backend.failOnce('postAutorenewalUnsubscribe', { cutOff: 'before' })],
])('a subscription that may still run is not told as ended when %s', async (_, fail) => {
  const backend = await startTestBackend();
  const { account } = await backend.signIn();
  const items = [{ plan_type: 'package', plan_id: demoProducts.monthly, plan_name: '', plan_price: 0 }];
  startRenewal(account, { id: 1, bssOrderId: 'BSS1', items }, 'pulsa');
  fail(backend);
  const onSuccess = jest.fn();
  await expect(dispatch(unsubscribe('BSS1', onSuccess))).rejects.toBeTruthy();
  expect(onSuccess).not.toHaveBeenCalled();
});
