/*
 * Checks what the insider handlers hand to the reporting service. Each test sets up the store,
 * calls handlers and compares what the recorder has gathered: names, parameters and their types.
 * The product is shared, and tests that need an order or a profile put it into the store first.
 */
import { sampleDetail, sampleItem } from '@test/orderSamples';
import { paramsOf, recorder, reportAs, reportLines } from '@test/reports';
import { resetStore } from '@test/resetStore';
import type { RootState } from '@/store/types';
import { insider } from './insider';
import { onBackgroundMessage, startInsider } from './marketing/service';

// A fixed id keeps the expected deviceId the same on each machine.
jest.mock('@/libraries/device', () => ({ getUniqueId: async () => 'device-1' }));

const product = { id: 101, name: 'Harian', price: 9000, image: '', taxonomy: ['package'] };
const paramsOfKind = (kind: string) => recorder.all().find(report => report.kind === kind)?.params;

// Production is the default here because most handlers report nothing elsewhere.
beforeEach(() => {
  reportAs('prod');
  resetStore();
});

test('outside production the service is not started, and only two handlers report', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  reportAs('dev');
  // Handlers that read an order find one, so their silence comes from the build and not from an
  // empty store.
  resetStore({ order: { detail: sampleDetail({ id: 1, items: [sampleItem({ plan_type: 'credit' })] }) } });
  await startInsider(() => {});
  // Each result is awaited in turn, so a handler that returns a promise has settled before the
  // lines are read.
  for (const handler of Object.values(insider)) await (handler as (record: object) => unknown)(product);

  expect(reportLines()).toEqual(['insider event rewardsredeem_success', 'insider event sharereferralcode']);
});

// The same id changes type by event: '101' becomes the number 101 in the first case, and 101
// becomes '101' in the second. There, of '5000,10000' only 5000 is kept. A section's name becomes
// part of the event name, as 'Komik Populer' gives komik_populer_click.
test.each<[() => void, string, object]>([
  [
    () => insider.choosePackageRoduz({ id: '101', name: 'Harian', price: '9000' }),
    'package_click_roduz',
    { package_price: 9000, package_name: 'Harian', package_id: 101 },
  ],
  [
    () => insider.chooseToppingRoduz({ topping: '1,2', id: 101, pulsa: '5000,10000', name: 'Harian', price: 9000 }),
    'credit_topping_click_roduz',
    { topping: '1,2', package_id: '101', pulsa: 5000, package_name: 'Harian', package_price: 9000 },
  ],
  [
    () => insider.onMixtapePlayClickKtainmentGM(),
    'gm_kt_mixtapeplay_click',
    { songID: '', songTitle: '', timestamp: '' },
  ],
  [() => insider.userClickCoachmarkUpdates({ typeButton: 'next' }), 'gm_cmark_updates_next', {}],
  [
    () => insider.onClickDiscoverSection({ name: 'Komik Populer', userId: 7, articleId: 3 }),
    'komik_populer_click',
    { user_id: '7', article_id: '3' },
  ],
  [
    () => insider.onPressMixtapeClick({ type: 'play', song_id: 4, song_title: 'Pagi', timestamp: 'now' }),
    'ktplay_mixtapeplay_click',
    { song_id: '4', song_title: 'Pagi', timestamp: 'now' },
  ],
])('parameters go as texts or numbers, as each event says, case %#', (report, name, params) => {
  report();
  // Read straight after the call, so the report has to go out synchronously, and comparing the
  // whole list also rules out extra reports.
  expect(recorder.all()).toEqual([{ service: 'insider', kind: 'event', name, params }]);
});

// The plus sign is added only where it is lacking. Without a number there is neither a phone
// identifier nor a Whatsapp opt-in.
test.each([
  ['6285100', { phone: '+6285100' }, ['Push', 'Whatsapp', 'Location']],
  ['+6285100', { phone: '+6285100' }, ['Push', 'Whatsapp', 'Location']],
  ['', {}, ['Push', 'Location']],
])('identifies the user with the number %p', async (phone, identifiers, channels) => {
  await insider.initUser({ id: 7, name: 'Sari', phone, createdAt: '2024-03-07 14:05:09' });

  expect(paramsOfKind('user')).toEqual({ userId: '7', deviceId: 'device-1', ...identifiers });
  expect(recorder.all().flatMap(({ kind, name }) => (kind === 'optIn' ? [name] : []))).toEqual(channels);
  // The text carries no time zone; 14:05:09 is expected as 07:05:09 UTC, so it is read as seven
  // hours ahead.
  expect(recorder.all().find(({ name }) => name === 'membership_date')?.params).toEqual({
    value: new Date('2024-03-07T07:05:09Z'),
  });
});

test('only a purchased product carries the shipping cost and the voucher of the order', () => {
  insider.itemPurchased(product, 'roduz');
  // Without an order in the store a purchase is not reported.
  expect(recorder.all()).toEqual([]);

  const voucher = { code: 12000, data: { title: 'Hemat' } };
  resetStore({ order: { detail: sampleDetail({ id: 55, msisdn: '62851', delivery_cost: 8000, voucher }) } });
  insider.itemAddToCart(product, 'roduz');
  insider.itemPurchased(product, 'roduz');

  const plain = { ...product, id: '101', currency: 'IDR', journeyType: 'roduz' };
  // The cart report is named after the product, 101, and the purchase after the order, 55. The
  // voucher goes out by its title, not its code.
  expect(recorder.all().map(({ name, params }) => [name, params])).toEqual([
    ['101', plain],
    ['55', { ...plain, shippingCost: 8000, voucherName: 'Hemat' }],
  ]);
});

test('a join purchase names its store or its delivery', () => {
  const paid = sampleDetail({ payment_type: 'gopay', payment_amount: 9000 });
  const common = { payment_method: 'gopay', user_id: '7', revenue: 9000 };
  const pickup = { shipping_type: 'booth', shipping_from_name: 'Tebet', booth_type: 'Mall' };

  resetStore({ profile: { id: 7 }, order: { detail: paid } });
  insider.purchaseRoduz();
  // With no shipping data the delivery method is an empty text; with a booth, the store's name and
  // brand take its place.
  expect(paramsOf('insider', 'purchase_roduz')).toEqual({ ...common, delivery_method: '' });

  resetStore({ profile: { id: 7 }, order: { detail: { ...paid, ...pickup } } });
  insider.purchaseRoduz();
  expect(paramsOf('insider', 'purchase_roduz')).toEqual({ ...common, store_name: 'Tebet', store_brand: 'Mall' });
});

test('a renew purchase reports each line with its validity', () => {
  // Validity 0 means 'unlimited' for a package but stays '0' for a topping. The credit line, with
  // plan_id 4, has no entry here and also gives '0'.
  const known = { packages: { 1: { validity: 0 }, 2: { validity: 30 } }, toppings: { 3: { validity: 0 } } };
  const items = ['package', 'package', 'addon', 'credit'].map((plan_type, index) =>
    sampleItem({ plan_type, plan_id: index + 1 }),
  );
  resetStore({ order: { detail: sampleDetail({ items }) }, products: { known } as unknown as RootState['products'] });
  insider.onPurchaseVodazo();

  // Only the validity is compared, but the lengths must match, so four items have to give four
  // reports in the same order.
  expect(recorder.events('insider').map(({ params }) => params)).toMatchObject(
    ['unlimited', '30', '0', '0'].map(package_validity => ({ package_validity })),
  );
});

test('the service gets only its own messages, and a failing callback of the app stays inside', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const onOpen = jest.fn(() => {
    throw new Error('broken');
  });
  await startInsider(onOpen);
  recorder.openInsiderNotification({ data: { source: 'Insider' } });
  // Four messages lead to a single notification line, and the undefined one must not throw, or the
  // loop would break off.
  for (const data of [{ source: 'INSIDER' }, { source: 'other' }, {}, undefined]) onBackgroundMessage(data);

  expect(onOpen).toHaveBeenCalledWith({ data: { source: 'Insider' } });
  expect(reportLines()).toEqual(['insider start', 'insider notification']);
});

test('a product that cannot be made resolves empty and stays out of the cart visit', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // Promise.all would reject if one product did, so this also shows that the failure resolves to
  // an empty record.
  const products = await Promise.all([
    insider.createProduct(undefined as never),
    insider.createProduct(product, false, 'vodazo'),
  ]);
  expect(products).toEqual([{}, expect.objectContaining({ id: '101', journeyType: 'vodazo' })]);

  insider.visitCartPage(products);
  // The array lengths have to match, so the empty record must have been left out.
  expect(recorder.all('insider')).toMatchObject([{ params: { products: [{ id: '101' }] } }]);
});
