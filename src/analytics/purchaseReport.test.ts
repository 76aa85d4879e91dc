/*
 * Checks what reportPurchase sends for a paid order, to which services and in which order. Each
 * test prepares a signed-in user and an order with paid, calls report, and reads the outcome from
 * the shared recorder. The cases cover a renewal, a join order, failures of the event log,
 * repeated reports and the direct request to Adjust's server.
 */
import { startTestBackend } from '@test/backend';
import { paramsOf, recorder, reportAs, reportLines } from '@test/reports';
import { reportPurchase } from '@/analytics/purchaseReport';
import { build } from '@/config/build';
import * as http from '@/libraries/http';
import { setOrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import { decalculateLocal } from '@/utils/sealHelper';

/**
 * Derives name and description from the id, so an expected text such as 'about 101' shows which
 * field and which item it came from.
 */
const line = (plan_id: number, plan_type: string, plan_price: number) => ({
  plan_id,
  plan_type,
  plan_price,
  plan_name: `name ${plan_id}`,
  plan_description: `about ${plan_id}`,
});

/**
 * The five prices add up to payment_amount: 20000 + 5000 + 5000 + 10000 + 5000.5 = 45000.5. The
 * half shows where an amount is rounded and where it is kept, and the two addons show how several
 * ids are joined.
 */
const renewal = {
  id: 55,
  order_id: 'KV-1',
  user_id: 7,
  msisdn: null as string | null,
  payment_amount: 45000.5,
  shipping_fee: 0,
  updated_at: '2024-03-07 14:05:09',
  items: [
    line(101, 'package', 20000),
    line(201, 'addon', 5000),
    line(202, 'addon', 5000),
    line(301, 'credit', 10000),
    line(401, 'package-flashsale', 5000.5),
  ],
};

/**
 * Differs from the renewal in having a number and a SIM card line beside the package.
 */
const join = { ...renewal, msisdn: '6285111', items: [line(1, 'simcard', 0), line(102, 'package-byo', 20000)] };

/**
 * Signs in before anything is reported, because report reads the profile from the store at the
 * moment it is called. The order is passed directly and also placed in the store.
 */
async function paid(orderDetail: typeof renewal) {
  const backend = await startTestBackend();
  await backend.signIn();
  store.dispatch(setOrderDetail(orderDetail));
  reportAs('prod');
  const report = (paymentType?: string) =>
    reportPurchase({ profile: store.getState().profile, orderDetail, paymentType });
  return { backend, report };
}

// Removes the spies on console and http, so they do not affect the next test.
afterEach(() => jest.restoreAllMocks());

test('a renewal reaches every service in order', async () => {
  const { backend, report } = await paid(renewal);
  await report('gopay');

  expect(backend.requests('logEvent')[0].body).toEqual({ order_id: 'KV-1', event_name: 'purchase_vOdazo' });
  // The order of the lines matters here; Insider gets one purchase per item, all under the order's
  // id 55.
  expect(reportLines()).toEqual([
    'firebase screen Payment Success vOdazo',
    'firebase event purchase',
    ...renewal.items.map(() => 'insider purchase 55'),
    'firebase screen Payment Success vOdazo',
    'firebase event purchase_vOdazo',
    'appsFlyer event purchase_vOdazo',
    'adjust event S2S_PurchaseRN',
  ]);
  // The standard event rounds: 45000.5 becomes 45001 and 5000.5 becomes 5001. The credit item uses
  // its name as variant where the package uses its description.
  expect(paramsOf('firebase', 'purchase')).toMatchObject({
    value: 45001,
    items: [{ item_variant: 'about 101' }, {}, {}, { item_variant: 'name 301' }, { price: 5001 }],
  });
  // The app's own event keeps the exact total as text and gives the price of the credit item,
  // 10000, as pulsa.
  expect(paramsOf('firebase', 'purchase_vOdazo')).toMatchObject({
    package: '101',
    topping: '201,202',
    pulsa: '10000',
    payment_method: 'gopay',
    total_purchase: '45000.5',
  });
  expect(paramsOf('adjust', 'S2S_PurchaseRN')).toMatchObject({
    transactionId: '{KV-1}',
    revenue: { amount: 45000.5, currency: 'IDR' },
    callbackParameters: { orderId: 'KV-1', paymentMethod: 'gopay' },
  });
});

test('a join order lists its SIM card only in the standard event, and its number only sealed', async () => {
  const { report } = await paid(join);
  await report();

  const values = paramsOf('firebase', 'purchase_rOduz') as { msisdn: string };
  expect(values).toMatchObject({ package: '102', payment_method: '' });
  // The number must be readable after unsealing, which shows that it was sent and not merely left
  // out.
  expect(await decalculateLocal(values.msisdn)).toContain(join.msisdn);
  // Searches everything recorded, so the plain number may not appear under any service or key.
  expect(JSON.stringify(recorder.all())).not.toContain(join.msisdn);
  expect(paramsOf('firebase', 'purchase')).toMatchObject({ items: [{ item_id: '1' }, { item_id: '102' }] });
  // One Insider purchase for two items: the SIM card is left out.
  expect(recorder.all('insider')).toMatchObject([{ params: { id: '102', journeyType: 'roduz' } }]);
  expect(paramsOf('adjust', 'S2S_Purchase')).not.toHaveProperty('transactionId');
});

test('nothing goes out before the event log accepts the order, and then only once', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const { backend, report } = await paid(renewal);
  // The failure applies to one request, so the later reports reach a working event log.
  backend.failOnce('logEvent', { cutOff: 'before' });
  await report();
  expect(recorder.eventNames()).toEqual(['errorAPI_android']);

  recorder.clear();
  // Two reports overlap and a third follows after they finish; together they may send just one
  // pair of events.
  await Promise.all([report(), report()]);
  await report();
  expect(recorder.eventNames()).toEqual(['purchase', 'purchase_vOdazo']);
});

test('a failing event log shows the buyer no error', async () => {
  const { backend, report } = await paid(renewal);
  backend.failOnce('logEvent', { httpStatus: 500 });
  await report();

  expect(recorder.eventNames()).not.toContain('purchase');
  // The failure must stay out of the shared popup state as well.
  expect(store.getState().popup.isShow).toBe(false);
});

// Each row pairs an app token with the full list of posts expected for it. The updated_at of the
// renewal, 14:05:09, is read as UTC+7, so created_at_unix is 07:05:09 UTC, or 1709795109; revenue
// keeps its half.
test.each([
  ['', []],
  [
    'apptoken',
    [
      {
        method: 'POST',
        url: 'https://s2s.example/event?s2s=1&event_token=renew1&app_token=apptoken&gps_adid=false&created_at_unix=1709795109&revenue=45000.5&currency=IDR',
      },
    ],
  ],
])("with the app token %p Adjust's server gets a bare request, also before attribution", async (token, requests) => {
  const { report } = await paid(renewal);
  const settings = { URL_ADJUST_S2S: 'https://s2s.example', ADJUST_EVENT_PURCHASE_RENEW: 'renew1' };
  Object.assign(build, settings, { ADJUST_APP_TOKEN: token });
  // Without an attribution the request carries gps_adid=false.
  recorder.set({ attribution: null });
  const posted: http.HttpRequest[] = [];
  // Kept before the spy replaces it; calling http.exchange inside the mock would call the mock
  // again.
  const { exchange } = http;
  jest.spyOn(http, 'exchange').mockImplementation(async request => {
    // Only posts to Adjust's server are caught, and the rest still reach the test backend, which
    // has to accept the order first.
    if (!request.url.startsWith(settings.URL_ADJUST_S2S)) return exchange(request);
    posted.push(request);
    return { status: 200, data: '' };
  });
  await report('gopay');

  expect(posted).toEqual(requests);
  // Nothing may go through the Adjust library in either row, so the purchase is not counted twice.
  expect(recorder.all('adjust')).toEqual([]);
});
