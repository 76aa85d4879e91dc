import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { expect, test, type App } from './support';
import { answerPopup } from './support/presses';
import { storeSession } from './support/session';

const languages = [
  {
    language: 'id',
    maintenance: 'Kami lagi beres-beres sebentar',
    closed: 'Pesan SIM lagi dalam perbaikan',
    newVersion: 'Ada Kelvo versi baru!',
    okay: 'Oke',
    later: 'Nanti Aja',
    lost: 'Koneksi internet terputus',
    back: 'Kamu udah online lagi',
  },
  {
    language: 'en',
    maintenance: "We'll be right back",
    closed: 'SIM ordering is under maintenance',
    newVersion: 'A new Kelvo is here!',
    okay: 'Okay',
    later: 'Later',
    lost: 'No internet connection',
    back: "You're back online",
  },
];

const speak = (app: App, language: string) =>
  app.page.addInitScript(chosen => localStorage.setItem('language', chosen), language);

for (const texts of languages) {
  test(`a start stopped by maintenance runs on once the server has ended it (${texts.language})`, async ({
    app,
    page,
    backend,
  }) => {
    const server = appSettingsOf(backend.world);
    server.maintenanceCode = 10099;
    await speak(app, texts.language);
    await app.open();
    await expect(page.getByTestId('maintenance')).toContainText(texts.maintenance);

    backend.failOnce('getStatus', { httpStatus: 503 });
    await app.leaveAndReturn();
    await expect.poll(() => backend.requests('getStatus').length).toBeGreaterThan(1);
    await expect(page.getByTestId('maintenance')).toBeVisible();
    await app.expectStack('SPLASHSCREEN');

    server.maintenanceCode = 200;
    await app.leaveAndReturn();
    await app.expectStack('ONBOARDING');
    await expect(page.getByTestId('maintenance')).toBeHidden();
    await expect(page.getByTestId('popup')).toBeHidden();
  });

  test(`partial maintenance closes only its journey, until it is over (${texts.language})`, async ({
    app,
    page,
    backend,
  }) => {
    const server = appSettingsOf(backend.world);
    server.maintenanceCode = 10104;
    await speak(app, texts.language);
    await app.open();
    await page.getByTestId('BtnPackageCreate').click();
    await expect(page.getByTestId('partialMaintenance')).toContainText(texts.closed);

    await page.getByRole('button', { name: texts.okay }).click();
    await expect(page.getByTestId('partialMaintenance')).toBeHidden();
    await app.expectStack('ONBOARDING');

    server.maintenanceCode = 200;
    await app.leaveAndReturn();
    await expect.poll(async () => (await app.state()).setting.partialMaintenance).toBe(false);
    await page.getByTestId('BtnPackageCreate').click();
    await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
  });

  test(`an optional update can be put off (${texts.language})`, async ({ app, page, backend }) => {
    appSettingsOf(backend.world).latestVersion = { version: '1.52.0', is_soft_update: true };
    backend.accounts.get(demoNumbers.active).language_setting = texts.language as 'id' | 'en';
    await storeSession(page, backend, demoNumbers.active);
    await app.open();
    await expect(page.getByTestId('popup')).toContainText(texts.newVersion);

    await page.getByText(texts.later, { exact: true }).click();
    await expect(page.getByTestId('popup')).toBeHidden();
    await expect.poll(() => app.call('storage.getSkipVersionFromLocalStorage')).toBe('1.52.0');
    expect((await app.state()).setting.skipVersion).toBe('1.52.0');

    const answers = backend.requests('getStatus').length;
    await app.call('navigation.AppRouteReplace', 'DASHBOARD');
    await expect.poll(() => backend.requests('getStatus').length).toBeGreaterThan(answers);
    await page.getByTestId('UpdatesForYou').waitFor();
    await page.waitForTimeout(300);
    await expect(page.getByTestId('popup')).toBeHidden();
  });

  test(`the connection bar follows a connection that comes and goes (${texts.language})`, async ({ app, page }) => {
    const bar = page.getByTestId('connection-bar');
    await page.clock.install();
    await speak(app, texts.language);
    await app.open();
    await app.expectStack('ONBOARDING');
    await expect(bar).toBeHidden();

    for (const [type, text] of [
      ['none', texts.lost],
      ['wifi', texts.back],
      ['none', texts.lost],
    ]) {
      await app.call('connection.set', { type });
      await expect(bar).toContainText(text);
    }
    await page.clock.fastForward(6000);
    await expect(bar).toContainText(texts.lost);
    expect((await app.state()).setting.isConnected).toBe(false);

    await app.call('connection.set', { type: 'cellular' });
    await expect(bar).toContainText(texts.back);
    await expect(bar).toBeHidden();
  });
}

test('an optional update is downloaded and installed through the store', async ({ app, page, backend }) => {
  const popup = page.getByTestId('popup');
  appSettingsOf(backend.world).latestVersion = { version: '1.52.0', is_soft_update: true };
  await storeSession(page, backend, demoNumbers.registered);
  await app.open({ inAppUpdate: { hasUpdate: true } });
  await popup.getByText('Update Sekarang', { exact: true }).click();
  await expect.poll(() => app.call('inAppUpdate.calls')).toEqual(['flexible']);

  await app.call('inAppUpdate.announce', 2);
  await expect(popup).toContainText('Update lagi diunduh');
  await app.call('inAppUpdate.announce', 11);
  await expect(popup).toContainText('Update siap dipasang');
  await popup.getByRole('button').first().click();
  await expect.poll(() => app.call('inAppUpdate.calls')).toEqual(['flexible', 'install']);
});

test('an update has its say on the home page only, and takes no other popup’s place', async ({ app, page }) => {
  const popup = page.getByTestId('popup');
  await app.signIn();
  await app.go('PROFILE');
  await app.call('inAppUpdate.announce', 2);
  await app.call('inAppUpdate.announce', 11);
  await page.waitForTimeout(300);
  await expect(popup).toBeHidden();

  await app.call('store.dispatch', { type: 'SET_DEFAULT_POPUP', value: true });
  await app.call('navigation.AppGoBack');
  await app.expectStack('DASHBOARD');
  await answerPopup(page, 'Oups, lagi ada kendala', 'Oke');
  await expect(popup).toContainText('Update siap dipasang');
});

test('a forced update stops a guest, and gives way to maintenance but to no popup', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).latestVersion = { version: '1.52.0', is_force_update: true };
  await app.open({ links: { launchLink: 'kelvo://open?type=guest' } });
  await expect(page.getByTestId('forceUpdate')).toContainText('Ada Kelvo versi baru!');

  await app.call('store.dispatch', { type: 'SET_DEFAULT_POPUP', value: true });
  await app.call('store.dispatch', { type: 'SET_MAINTENANCE_STATUS', value: true });
  await expect(page.getByTestId('maintenance')).toBeVisible();
  await expect(page.getByTestId('forceUpdate')).toBeHidden();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a new script is looked for at the start and at each return to the app', async ({ app }) => {
  await app.open();
  await app.expectStack('ONBOARDING');
  await app.leaveAndReturn();
  await app.call('appState.set', 'inactive');
  await app.call('appState.set', 'active');
  expect(await app.call('scriptUpdates.looks')).toBe(2);
});
