import type { Page } from '@playwright/test';
import { switchboardOf } from '../sandbox/features/activation/state';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { networkOf } from '../sandbox/features/enrichment';
import { lineOf } from '../sandbox/features/line/state';
import { demoNumbers } from '../sandbox/kit';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { demoIdentity, submitIdentity } from './support/activation';
import { logInByCode } from './support/codes';
import { button } from './support/presses';

const press = (page: Page, key: keyof typeof texts) => button(page, texts[key].id).click();

const onMobileData = { connection: { type: 'cellular' } };

test('a paid SIM is checked, registered and awaited, up to a running plan', async ({ app, page, backend }) => {
  networkOf(backend.world).phone = demoNumbers.paid;
  switchboardOf(backend.world).seconds = 0;
  await app.signIn(demoNumbers.paid, onMobileData);
  await press(page, 'button.insight.activateSIM');
  await press(page, 'button.activation.check');
  await app.expectStack('DASHBOARDIJOIN', 'ACTIVATESIMCARD', 'IDENTITYREGISTRATION');

  const release = backend.hold('getProfile');
  await submitIdentity(page);
  await app.expectStack('DASHBOARDIJOIN');
  await expect(page.getByTestId('screen-DashboardRoduz').getByTestId('PendingActivation')).toBeVisible();
  await expect(page.getByTestId('AvatarProfile')).toBeVisible();
  release();

  await app.expectStack('DASHBOARD');
  expect(backend.requests('registrationSim').map(({ body }) => body)).toEqual([
    { ...demoIdentity, order_id: expect.stringMatching(/^BSS/), serial_number: '', dummy_number: demoNumbers.paid },
  ]);
  expect(lineOf(backend.accounts.get(demoNumbers.paid)).plans).toHaveLength(1);
  expect(JSON.stringify(await app.state())).not.toContain(demoIdentity.nik);
});

test('the numbers are still there when the app ends while the family card is looked up', async ({
  app,
  page,
  backend,
}) => {
  const openForm = async () => {
    await press(page, 'button.insight.activateSIM');
    await press(page, 'button.activation.check');
  };
  const nik = page.getByTestId('Identity-nik');
  const serialNumber = page.getByTestId('Identity-serialNumber');
  const stored = () => app.call<string[]>('storage.getAllKeysFromLocalStorage');
  networkOf(backend.world).phone = demoNumbers.paid;
  await app.signIn(demoNumbers.paid, onMobileData);
  await app.go('IDENTITYREGISTRATION', { isInputManualSerialNumber: true });
  await nik.fill(demoIdentity.nik);
  await serialNumber.fill('8962000011112222');
  await app.call('appState.set', 'background');
  await expect.poll(stored).toContain('typedIdentity');

  await page.reload();
  await openForm();
  await expect(nik).toHaveValue(demoIdentity.nik);
  await expect(serialNumber).toHaveValue('8962000011112222');
  expect(await stored()).not.toContain('typedIdentity');
});

test('a registration is seen to its end, and the active line waits for whoever reads elsewhere', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.paid);
  await app.go('IDENTITYREGISTRATION');
  const release = backend.hold('registrationSim');
  await submitIdentity(page);
  await expect.poll(() => backend.requests('registrationSim').length).toBe(1);
  await page.evaluate(() => history.back());
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=faq');
  await app.expectStack('DASHBOARDIJOIN', 'IDENTITYREGISTRATION');
  release();

  await app.expectStack('DASHBOARDIJOIN', 'FAQ');
  await expect.poll(async () => (await app.state()).profile.isActivated).toBe(true);
  await app.expectStack('DASHBOARDIJOIN', 'FAQ');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
});

test('another SIM in the phone leads to the serial number, and a refused field says why', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.paid);
  await app.dispatch('setActivationMsisdn', demoNumbers.friend);
  await app.go('IDENTITYREGISTRATION');
  await submitIdentity(page);
  await press(page, 'button.activation.manualInput');

  await app.dispatch('setActivationSerialNumber', '8962000011112222');
  await submitIdentity(page, { serialNumber: '89620' });
  await expect(page.getByText(texts['text.serialNumberInvalid'].id)).toBeVisible();
  expect(backend.requests('registrationSim')[1].body.serial_number).toBe('89620');
});

test('a live build asks to turn Wi-Fi off, and takes the serial number of a SIM it cannot see', async ({
  app,
  page,
  backend,
}) => {
  const popup = page.getByTestId('popup');
  networkOf(backend.world).phone = demoNumbers.paid;
  await app.signIn(demoNumbers.paid, { build: { KEY: 'staging' }, connection: { type: 'wifi' } });
  await press(page, 'button.insight.activateSIM');
  await press(page, 'button.activation.check');
  await expect(popup).toContainText(texts['popup.title.pleaseTurnOffWifi'].id);
  await press(page, 'button.activation.tryScanAgainWifi');

  // Over Wi-Fi no operator sees the SIM.
  backend.failOnce('getEnrichment', { body: {} });
  await press(page, 'button.activation.check');
  await expect(popup).toContainText(texts['popup.title.pleaseTurnOffWifi'].id);
  await press(page, 'button.activation.tryScanAgain');
  await submitIdentity(page, { serialNumber: '8962000011112222' });
  await app.expectStack('DASHBOARDIJOIN');
  expect(backend.requests('registrationSim').map(({ body }) => body)).toEqual([
    { ...demoIdentity, order_id: expect.any(String), serial_number: '8962000011112222' },
  ]);
});

for (const [operation, number, lastRoute] of [
  ['registrationSim', demoNumbers.paid, 'DASHBOARDIJOIN'],
  ['updateNikNokk', demoNumbers.active, 'REREGISTERNIKNOKKSUCCESS'],
] as const) {
  test(`a slow ${operation} offers more time, until its answer comes`, async ({ app, page, backend }) => {
    await page.clock.install();
    await app.signIn(number);
    await app.go('IDENTITYREGISTRATION', { isUpdateData: operation === 'updateNikNokk' });
    const release = backend.hold(operation);
    await submitIdentity(page);
    await expect.poll(() => backend.requests(operation)).toHaveLength(1);
    await page.clock.fastForward(30_000);

    if (operation === 'updateNikNokk') {
      await press(page, 'button.reload');
      await expect(page.getByTestId('ActivationTimer')).toHaveText(/00:(30|2\d)/);
      await app.pressBack();
      // The numbers are stored, whatever the profile's next load comes to.
      backend.hold('getProfile');
    } else {
      await expect(button(page, texts['button.reload'].id)).toBeVisible();
    }
    release();
    await app.expectStack(lastRoute);
    await expect(page.getByTestId('popup')).toBeHidden();
    expect(backend.requests(operation)).toHaveLength(1);
  });
}

test('another try after a failed activation finds the line that is active by now', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.paid);
  await app.dispatch('setInsightType', 'failedActivation');
  backend.accounts.get(demoNumbers.paid).account_status = 'activated';
  await press(page, 'button.tryAgain');
  await app.expectPage('THELATEST');
});

test('a SIM that takes longer than five minutes is found active at the return to the app', async ({
  app,
  page,
  backend,
}) => {
  await page.clock.install();
  await app.signIn(demoNumbers.pendingActivation);
  await expect(page.getByTestId('ActivationTimer')).toHaveText(/\d/);
  backend.failOnce('getProfile', { httpStatus: 502 });
  await page.clock.fastForward(310_000);
  const card = page.getByTestId('FailedActivation');
  await expect(card).toContainText(texts['title.identityRegistration.lateActivation'].id);
  await expect(card).not.toContainText('Unreg');
  await expect(page.getByTestId('popup')).toBeHidden();
  backend.accounts.get(demoNumbers.pendingActivation).account_status = 'activated';
  await app.leaveAndReturn();
  await app.expectStack('DASHBOARD');
});

test('a SIM from a counter is sent back to its numbers, and then activated', async ({ app, page, backend }) => {
  switchboardOf(backend.world).seconds = 0;
  await page.clock.install();
  await app.start();
  await button(page, 'Masuk').click();
  await logInByCode(page, backend, demoNumbers.legacy);
  await app.expectStack('DASHBOARDIJOIN', 'IDENTITYREGISTRATION');
  await submitIdentity(page, { nik: '9999000000000021' });
  await app.expectStack('DASHBOARDIJOIN');
  await page.clock.fastForward(5000);

  await press(page, 'button.checkAgain');
  await expect(page.getByTestId('Identity-nokk')).toHaveValue(demoIdentity.nokk);
  await app.pressBack();
  await app.expectStack('DASHBOARDIJOIN');
  await app.dispatch('getProfile');
  await expect(page.getByTestId('Identity-nokk')).toHaveCount(0);
  await press(page, 'button.insight.registerNative');
  await submitIdentity(page);
  await app.expectStack('DASHBOARDIJOIN');
  await page.clock.fastForward(5000);
  await press(page, 'button.backToDashboard');
  await app.expectStack('DASHBOARD');
  expect((await app.state()).insight.identity.nik).toBe('');
});

test('a location-bound package asks for the position, and is held back outside its area', async ({
  app,
  page,
  backend,
}) => {
  networkOf(backend.world).phone = demoNumbers.paidLocationBound;
  const inBandung = { latitude: -6.9175, longitude: 107.6191 };
  await app.signIn(demoNumbers.paidLocationBound, {
    ...onMobileData,
    permissions: { location: 'denied' },
    position: inBandung,
  });
  await press(page, 'button.insight.activateSIM');
  const release = backend.hold('lboLocation');
  await press(page, 'lbo.button.activation.check');
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.call('permissions.set', { location: 'granted' });
  await press(page, 'button.activateLocation');
  await expect(page.getByTestId('popup')).toContainText('DKI Jakarta');
  await expect(page.getByTestId('Step2-passed')).toBeVisible();
  await expect(page.getByText(texts['lbo.section.GpsInactive'].id)).toBeHidden();
  release();
  await app.pressBack();

  await app.call('position.set', { failure: 'timeout' });
  await press(page, 'lbo.button.activation.check');
  await expect(page.getByTestId('popup')).toContainText(texts['popup.title.default'].id);
  await app.pressBack();

  await app.call('position.set', { latitude: -6.1754, longitude: 106.8272, failure: null });
  await press(page, 'lbo.button.activation.check');
  await app.expectPage('IDENTITYREGISTRATION');
});

test('while the registry is down its notice stands in for the activation', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).maintenanceCode = '10103';
  await app.signIn(demoNumbers.paidPickup);
  await press(page, 'button.insight.activateSIM');
  await page.getByTestId('ModalDukcapil').getByRole('link').click();
  await app.expectStack('DASHBOARDIJOIN', 'PROFILE', 'FAQ', 'FAQDETAIL');
});

test('a forced update of the identity numbers ends on the dashboard', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.incompleteIdentity);
  await press(page, 'button.updateNikNok');
  await app.expectStack('PREPAIDREGISTRATION', 'IDENTITYREGISTRATION');
  await submitIdentity(page);
  await app.expectStack('REREGISTERNIKNOKKSUCCESS');
  await press(page, 'button.backToDashboard');
  await app.expectStack('DASHBOARD');
  expect(backend.accounts.get(demoNumbers.incompleteIdentity).is_complete_niknokk).toBe(true);
});

test('where a paid card is, nobody guesses without its order', async ({ app, page, backend }) => {
  const lift = backend.fail('getOrderDetail', { cutOff: 'before' });
  await app.signIn(demoNumbers.paid);
  const lost = page.getByTestId('LoadLost').filter({ visible: true });
  await expect(lost).toBeVisible();
  await app.go('SIMCARDPREACTIVE');
  await expect(lost).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  await lost.getByRole('button').click();
  await expect(button(page, texts['requestSimCard.button.trackSimCard'].id)).toBeVisible();
  await app.pressBack();
  await expect(page.getByTestId('ActivateSIMCard')).toBeVisible();
});
