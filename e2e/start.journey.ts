import type { Page } from '@playwright/test';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { networkOf } from '../sandbox/features/enrichment';
import { demoNumbers } from '../sandbox/kit';
import { expect, test } from './support';
import type { App } from './support/App';
import { logInByCode } from './support/codes';
import { chooseMethod, openPayment, payButton } from './support/methods';
import { answerPopup, button } from './support/presses';
import { pullToRefresh } from './support/scrolling';

const cellular = { connection: { type: 'cellular', ipAddress: '10.20.30.40' } };

test('a first start shows the splash, then the welcome page in the phone’s language', async ({
  app,
  page,
  backend,
}) => {
  const release = backend.hold('getStatus');
  await app.open({ device: { language: 'en' } });
  await expect(page.getByTestId('screen-SplashScreen')).toContainText('LOCAL');
  release();

  await app.expectStack('ONBOARDING');
  await expect(page.getByRole('heading', { name: 'Your number, your way' })).toBeVisible();
  expect(backend.requests('postEnrichment')).toEqual([]);
});

test('a stored session leads to the dashboard and ties the phone to its user', async ({ app, backend }) => {
  const { account } = await app.storeSession();
  await app.open();
  await app.expectStack('DASHBOARD');
  await expect
    .poll(() => backend.requests('notificationSubscribe').map(({ body }) => body.user_id))
    .toContain(String(account.id));
});

for (const who of ['active', 'registered'] as const) {
  test(`the start of the account "${who}" asks for nothing twice`, async ({ app, backend }) => {
    await app.signIn(demoNumbers[who]);
    await expect.poll(() => backend.requests('getReferralContent').length).toBe(1);
    const asked = backend.requests().map(({ operation }) => operation);
    expect(asked.filter((operation, at) => asked.indexOf(operation) !== at && operation !== 'getMathFormula')).toEqual(
      [],
    );
  });
}

const pressOwnNumber = (page: Page) => page.getByTestId('btnloginmisdn').click();

test('whose session is refused at a start is asked to log in, and not taken for the owner of the SIM', async ({
  app,
  page,
  backend,
}) => {
  networkOf(backend.world).phone = demoNumbers.friend;
  const { token } = await app.storeSession();
  backend.accounts.revokeToken(token);
  await app.open(cellular);
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  // Longer than a splash waits, so that a second start would have shown itself.
  await page.waitForTimeout(2500);
  await app.expectStack('ONBOARDING', 'AUTHMENU');
  expect(backend.requests('getOnboardingData')).toHaveLength(1);
  expect(backend.requests('postEnrichment')).toHaveLength(1);
  expect(await app.call('storage.getBearerTokenFromLocalStorage')).toBe(false);

  await page.reload();
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  await pressOwnNumber(page);
  await answerPopup(page, 'Masuk dengan 0851\u00a00000\u00a00002?', 'Masuk');
  await app.expectStack('DASHBOARD');
  await expect(page.getByText('Bima Pratama')).toBeVisible();
});

test('whose session ends on the payment page buys nothing for the owner of the SIM', async ({ app, page, backend }) => {
  networkOf(backend.world).phone = demoNumbers.friend;
  const { token } = await app.signIn(demoNumbers.active, cellular);
  await openPayment(app);
  await chooseMethod(app, 'gopay');
  backend.accounts.revokeToken(token);
  await payButton(app).click();
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  await pressOwnNumber(page);
  await answerPopup(page, 'Masuk dengan 0851\u00a00000\u00a00002?', 'Pakai Nomor Lain');
  await app.expectStack('ONBOARDING', 'AUTHMENU', 'MSISDNAUTH');

  await app.pressBack();
  await logInByCode(page, backend, demoNumbers.active);
  await app.expectStack('DASHBOARD');
  await expect(page.getByText('Sari Wulandari')).toBeVisible();
});

test('a start without a network keeps the session for the next one', async ({ app, page }) => {
  await app.storeSession();
  await page.route(/\/(api|enrichment)\//, route => route.abort());
  await app.open(cellular);
  await app.expectStack('ONBOARDING');
  await expect(page.getByRole('heading', { name: 'Akunmu belum bisa dimuat' })).toBeVisible();
  await page.waitForTimeout(300);
  await expect(page.getByTestId('popup')).toBeHidden();

  await page.unrouteAll();
  await page.reload();
  await app.expectStack('DASHBOARD');
});

test('whose account did not load is told so, and gets in by another try or by coming back to the app', async ({
  app,
  page,
  backend,
}) => {
  const lost = page.getByRole('heading', { name: 'Akunmu belum bisa dimuat' });
  const restoreProfile = backend.fail('getProfile', { cutOff: 'before' });
  await app.storeSession();
  await app.start();
  await expect(lost).toBeVisible();

  await page.getByText('Lihat-Lihat Dulu').click();
  await app.expectStack('ONBOARDING', 'DASHBOARDGUEST');
  restoreProfile();
  await app.leaveAndReturn();
  await page.waitForTimeout(500);
  await app.expectStack('ONBOARDING', 'DASHBOARDGUEST');

  await app.call('navigation.AppGoBack');
  await app.leaveAndReturn();
  await app.expectStack('DASHBOARD');

  const restoreAgain = backend.fail('getProfile', { cutOff: 'before' });
  await page.reload();
  await expect(lost).toBeVisible();
  restoreAgain();
  await button(page, 'Coba Lagi').click();
  await app.expectStack('DASHBOARD');
});

test('whose account did not load is not taken for the owner of the SIM either', async ({ app, page, backend }) => {
  networkOf(backend.world).phone = demoNumbers.registered;
  const lift = backend.fail('getProfile', { cutOff: 'before' });
  await app.storeSession();
  await app.start(cellular);
  expect(backend.requests('postEnrichment')).toEqual([]);
  await button(page, 'Masuk').click();
  await app.expectStack('ONBOARDING', 'AUTHMENU');
  lift();
  await pressOwnNumber(page);
  await answerPopup(page, 'Masuk dengan 0851\u00a00000\u00a00003?', 'Pakai Nomor Lain');
  await app.expectPage('MSISDNAUTH');
});

test('on the operator’s network the SIM logs its owner in, for later starts too', async ({ app, page, backend }) => {
  networkOf(backend.world).phone = demoNumbers.active;
  await app.open(cellular);
  await app.expectStack('DASHBOARD');
  await expect(page.getByTestId('Loading')).toBeHidden();

  await page.reload();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('postEnrichment')).toHaveLength(1);

  await app.go('PROFILE');
  backend.accounts.endSessionsOf(backend.accounts.get(demoNumbers.active));
  await page.getByTestId('LastActivityBtn').click();
  await app.expectStack('DASHBOARD');
  await answerPopup(page, 'Kamu udah masuk lagi', 'Oke');
});

test('the membership is checked although its switch comes after the cards', async ({ app, backend }) => {
  networkOf(backend.world).phone = demoNumbers.active;
  const release = backend.hold('getFeatureStatus');
  await app.start(cellular);
  await expect.poll(() => backend.requests('getPromoPackages').length).toBe(1);
  release();
  await expect.poll(() => backend.requests('getLoyaltyProfile').length).toBe(1);
});

test('a pending referral code opens its page above the dashboard of a new account', async ({ app, backend }) => {
  await app.storeSession(demoNumbers.registered);
  const release = backend.hold('getStatus');
  await app.open();
  await app.call('store.dispatch', { type: 'SET_REFERRAL_CODE', value: 'SARI851' });
  release();

  await app.expectStack('DASHBOARDIJOIN', 'REFERRALLANDINGPAGE');
  expect(backend.requests('notificationSubscribe').filter(({ body }) => body.user_id)).toEqual([]);
});

test('a start that maintenance has stopped runs on when it ends', async ({ app, page, backend }) => {
  const server = appSettingsOf(backend.world);
  server.maintenanceCode = '10099';
  await app.storeSession();
  await app.open();
  await expect(page.getByTestId('maintenance')).toBeVisible();
  await app.expectStack('SPLASHSCREEN');

  server.maintenanceCode = '200';
  await app.call('appState.set', 'background');
  await app.call('appState.set', 'active');
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getProfile')).toHaveLength(1);
});

const waysBack: Record<string, (app: App) => Promise<unknown>> = {
  'a pull': app => pullToRefresh(app.page),
  'the return to the app': app => app.leaveAndReturn(),
  'another page': app => app.go('KTAINMENT').then(() => app.go('DASHBOARD', { screen: 'USAGEPLAN' })),
};

for (const [way, go] of Object.entries(waysBack)) {
  test(`what a start has lost comes with ${way}`, async ({ app, page, backend }) => {
    const lost = (['getFeatureStatus', 'getGlobalConfigs', 'getSettingPage'] as const).map(operation =>
      backend.fail(operation, { cutOff: 'before' }),
    );
    await app.signIn();
    await app.go('DASHBOARD', { screen: 'USAGEPLAN' });
    await expect(page.getByTestId('UsagePlan')).toContainText('Sisa Internet');
    lost.forEach(end => end());
    await go(app);
    const plan = page.getByTestId('UsagePlan');
    for (const part of [/Langganan/, /Berakhir dalam/, /Kado|Kirim/, /Voucher Fisik/])
      await expect(plan).toContainText(part);
    await app.go('KTAINMENT');
    await expect(page.getByTestId('KtaintmentDetailBtn-mixtape')).toBeVisible();
    await expect(page.getByTestId('Hub-reward').getByTestId(/^Reward/)).not.toHaveCount(0);
  });
}
