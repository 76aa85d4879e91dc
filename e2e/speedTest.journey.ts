import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { mobileLineOf } from '../sandbox/features/speedTest';
import { ticketsOf } from '../sandbox/features/tickets/state';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import type { Setup } from './support/App';
import { tryAgain } from './support/loads';
import { answerPopup, button } from './support/presses';
import { allowMeter, meterAllowed, mobileLine } from './support/speedTest';

type Key = keyof typeof texts;

const press = (page: Page, key: Key) => button(page, texts[key].id).click();
const stored = (app: App) => app.call('storage.getNetworkMonitorStatusFromLocalStorage');

// So fast that a test ends by its quota, not by its time.
const fast = { download: 1_000_000, upload: 1_000_000 };

async function openCheck(app: App, backend: Backend, line: object = fast, setup: Setup = meterAllowed) {
  Object.assign(mobileLineOf(backend.world), line);
  await app.signIn(undefined, setup);
  await app.go('SPEEDTEST');
  await app.page.getByTestId('StillTrouble').click();
  await app.expectPage('SPEEDTESTPROCESS');
}

async function runCheck(app: App) {
  await allowMeter(app);
  await app.page.getByTestId('CheckNetwork').click();
}

test('access is granted, the line is measured, and its real speeds are reported', async ({ app, page, backend }) => {
  await openCheck(app, backend, { download: 24_000, upload: 400 }, mobileLine);
  await page.getByTestId('CheckNetwork').click();
  await press(page, 'speedTest.grantAccessButton');
  const result = page.getByTestId('SpeedTestResult');
  await expect(result).toBeVisible({ timeout: 40_000 });
  await expect(result).toContainText(texts['speedTest.uploadBad'].id);
  await expect(result).toContainText(texts['speedTest.downloadGood'].id);
  expect(await stored(app)).toBe('true');

  backend.failOnce('postSpeedtestResult', { body: { status: 0 } });
  await press(page, 'speedTest.btnReportMiora');
  await answerPopup(page, texts['popup.title.default'].id, texts['button.ok'].id);
  await press(page, 'speedTest.btnReportMiora');
  await app.expectPage('LIVECHAT');
  await expect(result).toBeHidden();
  const { body } = backend.requests('postSpeedtestResult')[1];
  expect(body).toMatchObject({ mShooterAddress: 'Gambir, Jakarta Pusat', mSignalStrengthEnd: -95, mTechnoStart: '4G' });
  // A loaded machine makes the line slower than it is, never faster.
  expect(Number(body.mShooterMaxThpDow)).toBeLessThanOrEqual(24_000);
  expect(Number(body.mShooterMaxThpUpl)).toBeLessThanOrEqual(400);
  expect(Number(body.mShooterMaxThpUpl)).toBeGreaterThan(0);
  expect(ticketsOf(backend.accounts.get(demoNumbers.active))[0].subject).toBe('Network');
});

test('a line that drops, or answers with something else, ends the test', async ({ app, page, backend }) => {
  await openCheck(app, backend);
  const measured = /\?bytes=/;
  const offer = { body: 'Kuotamu habis. Isi dulu, yuk!', headers: { 'Access-Control-Allow-Origin': '*' } };
  await page.route(measured, route => route.fulfill(offer));
  await runCheck(app);
  const failure = page.getByTestId('popup').filter({ hasText: texts['speedTest.errorTitle'].id });
  await expect(failure).toBeVisible({ timeout: 20_000 });
  const retest = () => answerPopup(page, texts['speedTest.errorTitle'].id, texts['speedTest.errorBtn'].id);

  await page.unroute(measured);
  mobileLineOf(backend.world).isDown = true;
  await retest();
  await expect(page.getByTestId('SpeedTestRunning')).toBeVisible();
  await expect(failure).toBeVisible({ timeout: 20_000 });
  await expect(page.getByTestId('SpeedTestRunning')).toBeHidden();

  mobileLineOf(backend.world).isDown = false;
  await retest();
  await expect(page.getByTestId('SpeedTestResult')).toBeVisible({ timeout: 30_000 });
});

test('what spoils a test is named, with the waiting popup out of the way', async ({ app, page, backend }) => {
  await openCheck(app, backend);
  await allowMeter(app);
  const put = (connection: object) => app.call('connection.set', { ...mobileLine.connection, ...connection });
  async function explained(title: Key, answer: Key) {
    await expect(page.getByTestId('popup')).toContainText(texts[title].id, { timeout: 30_000 });
    await expect(page.getByTestId('SpeedTestRunning')).toBeHidden();
    await answerPopup(page, texts[title].id, texts[answer].id);
  }

  await put({ type: 'wifi' });
  await page.getByTestId('CheckNetwork').click();
  await explained('speedTest.errorTitleWifi', 'speedTest.errorBtnWifi');
  await put({ carrier: 'Lainnya' });
  await page.getByTestId('CheckNetwork').click();
  await explained('speedTest.errorCarrierTitle', 'speedTest.errorBtn');
  await put({ cellularGeneration: '5g' });
  await page.getByTestId('CheckNetwork').click();
  await expect(page.getByTestId('SpeedTestResult')).toContainText('5G', { timeout: 30_000 });
  await put({ type: 'wifi' });
  await press(page, 'speedTest.btnRetest');
  await explained('speedTest.errorTitleWifi', 'speedTest.errorBtnWifi');
  await put({ carrier: null });
  await page.getByTestId('CheckNetwork').click();
  await explained('speedTest.errorCarrierNullTitle', 'speedTest.btnBack');
  await app.expectStack('DASHBOARD');
});

test('the steps against a slow line are asked for again on their page', async ({ app, page, backend }) => {
  const restore = backend.fail('getSpeedtestContent', { cutOff: 'before' });
  await openCheck(app, backend);
  const steps = page.getByTestId('screen-SpeedTestProcess');
  await steps.getByTestId('LoadLost').waitFor();
  restore();
  await tryAgain(steps);
  await expect(steps).toContainText('Dua langkah lagi');
});

test('a test that the chat has asked for leads back to the chat', async ({ app, page, backend }) => {
  await openCheck(app, backend);
  await app.dispatch('toggleLiveChat');
  await app.expectPage('LIVECHAT');
  await app.call('connection.set', { type: 'wifi' });
  await app.call('links.receive', 'https://kelvo.example/deeplink?type=speedtest&from=livechat');
  await answerPopup(page, texts['speedTest.errorTitleWifi'].id, texts['speedTest.errorBtnBottomWifi'].id);
  await app.expectStack('DASHBOARD', 'SPEEDTEST', 'SPEEDTESTPROCESS', 'LIVECHAT');
});

test('a hidden test still shows its result', async ({ app, page, backend }) => {
  await openCheck(app, backend);
  await runCheck(app);
  await page.getByTestId('SpeedTestRunning').getByTestId('Notificationid').click();
  await expect(page.getByTestId('SpeedTestRunning')).toBeHidden();
  await expect(page.getByTestId('SpeedTestResult')).toBeVisible({ timeout: 30_000 });
});

test('the monitoring follows the meter, and ends with the session', async ({ app, page }) => {
  await app.signIn(undefined, { permissions: { location: 'blocked' } });
  await app.dispatch('getInfoNetworkPage');
  await app.go('NETWORKMENU');
  const toggle = page.getByRole('switch');
  const isOn = (expected: boolean) => expect(toggle).toHaveAttribute('aria-checked', String(expected));
  const agree = () => page.getByRole('dialog').getByRole('button', { name: 'Ok' }).click();

  await toggle.click();
  await page.getByRole('dialog').getByText('Cancel').click();
  const retry = () => answerPopup(page, texts['popup.title.monitorNetwork'].id, texts['popup.button.tryAgain'].id);
  for (let attempt = 1; attempt <= 2; attempt++) {
    await toggle.click();
    await agree();
    await answerPopup(page, texts['speedTest.errorPermissionTitle'].id, texts['speedTest.errorPermissionBtn'].id);
  }
  expect(await app.call('systemSettings.opened')).toEqual(['app', 'app']);
  await isOn(false);
  expect(await stored(app)).toBe(false);

  await app.call('permissions.set', { location: 'granted' });
  await toggle.click();
  await agree();
  await isOn(true);
  expect(await stored(app)).toBe('true');

  await app.call('networkMeter.set', { answers: { isSdkEnabled: 'fails', enableSdk: 'fails' } });
  await toggle.click();
  await retry();
  await isOn(true);
  expect(await stored(app)).toBe('true');

  await app.call('networkMeter.set', { answers: {} });
  await toggle.click();
  await isOn(false);
  expect(await stored(app)).toBe('false');
  await toggle.click();
  await agree();
  await isOn(true);
  await app.dispatch('forgetUser');
  expect(await stored(app)).toBe(false);
  await expect.poll(() => app.call('networkMeter.isSdkEnabled')).toEqual({ enabled: false, connected: false });
});
