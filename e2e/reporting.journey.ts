import { demoNumbers } from '../sandbox/kit';
import type { Report } from '../src/libraries/reportRecorder';
import { expect, test, type App } from './support';

const production = { build: { KEY: 'prod' } };

const eventNames = (app: App, service: string) => app.call<string[]>('reports.eventNames', service);

test('outside production no step is reported, but a failed request is, without its query', async ({ app, backend }) => {
  await app.open();
  await app.call('Analytic.InviteFriends');
  await app.call('insider.loginUser');
  await app.call('dynatrace.userOpenContact');
  backend.failOnce('logEvent', { cutOff: 'before' });
  await app.call('api.logEvent', { params: { msisdn: '62851' }, isShowDefaultErrorPopup: false }).catch(() => {});

  for (const service of ['appsFlyer', 'insider', 'dynatrace'])
    expect(await app.call('reports.all', service)).toEqual([]);
  const events = await app.call<Report[]>('reports.events');
  expect(events.map(({ name }) => name)).not.toContain('RF_InviteFriends');
  expect(events).toContainEqual(
    expect.objectContaining({
      name: 'errorAPI_android',
      params: expect.objectContaining({ url: expect.stringMatching(/log-event$/), deviceId: '-' }),
    }),
  );
});

test('a paid order is reported once, and its sale reaches Adjust without the session', async ({
  app,
  backend,
  page,
}) => {
  const sales: Record<string, string>[] = [];
  await page.route('**/adjust/event?*', route => {
    sales.push(route.request().headers());
    return route.fulfill({ json: {} });
  });
  const adjust = { URL_ADJUST_S2S: '{backend}/adjust', ADJUST_APP_TOKEN: 'app', ADJUST_EVENT_PURCHASE_RENEW: 'renew1' };
  await app.open({ build: { ...production.build, ...adjust } });
  const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers.active));
  await app.call('store.dispatch', { type: 'SET_AUTH_TOKEN', value: token });
  const sealed = await app.call('storage.calculateLocal', { value: token, stamp: '1001' });
  await app.call('storage.setMultipleDataToLocalStorage', [['bearerToken', sealed]]);

  const orderDetail = { order_id: 'KV-1', msisdn: null, payment_amount: 9000, updated_at: '2024-03-07 14:05:09' };
  const purchase = { profile: { id: 1001, phone: demoNumbers.active }, orderDetail, paymentType: 'gopay' };
  await app.call('Analytic.onDidMountPaymentConfirmationPage', purchase);
  await app.call('Analytic.onDidMountPaymentConfirmationPage', purchase);

  const purchases = (await eventNames(app, 'firebase')).filter(name => name.startsWith('purchase'));
  expect(purchases).toEqual(['purchase', 'purchase_vOdazo']);
  await expect.poll(() => sales).toHaveLength(1);
  expect(JSON.stringify(sales)).not.toContain(token);
});

test('services that are out of order disturb neither the app nor each other', async ({ app }) => {
  await app.open({ ...production, reports: { failing: ['firebase', 'adjust', 'insider', 'dynatrace'] } });
  await app.call('Analytic.PlayStreamora');
  await app.call('insider.initUser', { id: 7 });
  await app.call('dynatrace.startDynatrace');
  await app.call('dynatrace.userOpenTopupPage');

  expect(await eventNames(app, 'appsFlyer')).toContain('play_streamora');
});
