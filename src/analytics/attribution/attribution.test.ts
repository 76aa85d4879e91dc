/*
 * Checks what AppsFlyer, Adjust and Firebase receive, and in which order, using a recorder in
 * place of the services and a mocked HTTP module. Tests that involve asynchronous reports wait for
 * reportsSent() before they read the recorded lines. The store supplies the user id and push token
 * that the Adjust event is expected to carry.
 */
import { paramsOf, recorder, reportAs, reportLines, reportsSent } from '@test/reports';
import { resetStore } from '@test/resetStore';
import { Analytic } from '@/analytics/Analytic';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { build } from '@/config/build';
import { exchange } from '@/libraries/http';
import { store } from '@/store/store';

jest.mock('@/libraries/http');

const delivery = { name: 'Sari', address: 'Jl. 1', district: 'Tebet', delivery_price: 0, delivery_method: 'REG' };

// The id 7 and the token 'push-1' set here come back in the Adjust test as userId '7' and
// firebaseToken 'push-1'.
beforeEach(() => {
  reportAs('prod');
  resetStore({ profile: { id: 7 }, notification: { token: 'push-1' } });
});

// Each row pairs a call with its complete list of lines, so a lost, extra or reordered report
// fails. Adjust follows AppsFlyer because reportConversion awaits the Adjust event before it sends
// it.
test.each<[() => void, string[]]>([
  [
    () => Analytic.InitiateCheckout(),
    ['firebase event InitiateCheckoutRN', 'appsFlyer event initiate_checkout_rn', 'adjust event InitiateCheckoutRN'],
  ],
  [
    () => Analytic.onSubmitDelivery(delivery),
    ['appsFlyer event confirm_delivery', 'adjust event ConfirmDelivery', 'firebase event delivery_click'],
  ],
  [
    () => Analytic.onLoadSuccessRedeemKstamp(),
    ['appsFlyer event success_redeem_kStamp', 'adjust event SuccessRedeemKstamp'],
  ],
])('a conversion reaches the services in their order, case %#', async (report, lines) => {
  report();
  await reportsSent();
  expect(reportLines()).toEqual(lines);
});

test('a service that fails or knows nothing yet keeps no other from its report', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // One setting per service: AppsFlyer throws its report away by failing, and Adjust has no
  // attribution to build on. Only the Firebase line can be left.
  recorder.set({ failing: ['appsFlyer'], attribution: null });
  Analytic.onSubmitDelivery(delivery);
  await reportsSent();
  expect(reportLines()).toEqual(['firebase event delivery_click']);
});

test('an Adjust event names an order only with its payment method, and no revenue of 0', async () => {
  // The order id comes without a payment method and the revenue is 0, so neither may appear in the
  // event built from them.
  const event = await Analytic.setAdjustTracker('Step', 'abc123', { order_id: 5, revenue: 0 });

  expect(event).toEqual({
    token: 'abc123',
    callbackParameters: expect.objectContaining({ gps_adid: false, userId: '7', firebaseToken: 'push-1' }),
  });
  // objectContaining above tolerates extra keys, so the missing order id needs a check of its own.
  expect(event).not.toHaveProperty('callbackParameters.orderId');
});

test('AppsFlyer reports the opening and hands its links to the store', async () => {
  // Deliberately not awaited: init adds its listener before its first await, so a link opened on
  // the next line is already caught.
  appsFlyerTracker.init();
  recorder.openAppsFlyerLink('kelvo://package');
  await reportsSent();

  expect(reportLines()).toEqual(['appsFlyer start', 'appsFlyer event open_application']);
  expect(store.getState().deeplink.url).toBe('kelvo://package');
});

test('AppsFlyer gets nothing empty, and a revenue under its own names', () => {
  appsFlyerTracker.trackEvent('');
  appsFlyerTracker.setUserId('');
  appsFlyerTracker.updateUninstallToken('');
  appsFlyerTracker.trackEvent('sale', { revenue: 15000 });

  // Read without waiting, since trackEvent reaches the SDK in the same turn.
  expect(reportLines()).toEqual(['appsFlyer event sale']);
  expect(paramsOf('appsFlyer', 'sale')).toEqual({ revenue: 15000, af_currency: 'IDR', af_revenue: 15000 });
});

test("AppsFlyer's server is called only with its key", async () => {
  const post = () =>
    appsFlyerTracker.trackPaymentUsingS2S({ id: 7 }, { updated_at: new Date(2024, 2, 7, 14, 5, 9) }, 'sale');
  // Changes the shared build object in place. trackPaymentUsingS2S reads it at call time, so the
  // first post finds no key and the second one does.
  Object.assign(build, { URL_APPSFLYER_S2S: 'https://s2s.example' });
  post();
  await reportsSent();
  Object.assign(build, { APPSFLYER_S2S_KEY: 'key' });
  post();
  await reportsSent();

  // Flattening the argument lists leaves one entry per request; a list of exactly one shows that
  // the post without a key sent nothing.
  expect(jest.mocked(exchange).mock.calls.flat()).toMatchObject([
    {
      url: 'https://s2s.example/inappevent/id.kelvo.app',
      headers: { authentication: 'key' },
      data: { customer_user_id: 7, eventName: 'sale', eventTime: '2024-03-07 02:05:09.099' },
    },
  ]);
});
