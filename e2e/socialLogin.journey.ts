import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { networkOf } from '../sandbox/features/enrichment';
import { expect, test, type App } from './support';
import type { Setup } from './support/App';
import { answerPopup } from './support/presses';

const way = (page: Page, source: string) => page.getByTestId(`btnlogin${source}`);
const browser = (page: Page) => page.frameLocator('iframe[title="In-app browser"]');
const webView = (page: Page) => page.getByTestId('webView').contentFrame();
const popup = (page: Page) => page.getByTestId('popup');

const sourcesIn = (area: Pick<Page, 'getByTestId'>) =>
  area
    .getByTestId(/^btnlogin/)
    .evaluateAll(buttons => buttons.map(button => button.getAttribute('data-testid')?.slice('btnlogin'.length)));

const stateOf = (app: App) =>
  app.call<{ modal: { isShow: boolean }; profile: { name: string }; ewallet: { relink: object } }>('store.getState');

const expectUncovered = (app: App) => expect.poll(async () => (await stateOf(app)).modal.isShow).toBe(false);

async function openMenu(app: App, setup: Setup = {}, params?: object) {
  await app.open(setup);
  await app.expectStack('ONBOARDING');
  if (params) await app.call('navigation.AppRouteNavigate', 'AUTHMENU', params);
  else await app.page.getByRole('button', { name: 'Masuk', exact: true }).click();
  await app.expectStack('ONBOARDING', 'AUTHMENU');
}

const tapTwice = (page: Page, source: string) =>
  way(page, source).evaluate((button: HTMLElement) => [button.click(), button.click()]);

for (const { provider, platform, choice, name, home, menu } of [
  { provider: 'google', platform: 'android', choice: 'Sari', name: 'Sari Wulandari', home: 'DASHBOARD' },
  {
    provider: 'facebook',
    platform: 'android',
    choice: 'akun baru',
    name: 'Nadia Putri',
    home: 'DASHBOARDIJOIN',
    menu: { isRelogin: true },
  },
  { provider: 'apple', platform: 'ios', choice: 'Dewi', name: 'Dewi Lestari', home: 'DASHBOARDIJOIN' },
]) {
  test(`${provider} on ${platform} signs in once and stays signed in`, async ({ app, page, backend }) => {
    await openMenu(app, { platform }, menu);
    await tapTwice(page, provider);
    await browser(page).getByRole('link', { name: choice }).click();

    await app.expectStack(home);
    await expectUncovered(app);
    expect(backend.requests('ciamSocmedAuth').map(({ headers }) => headers.provider)).toEqual([provider]);
    expect(backend.requests('getCiamTokenId')).toHaveLength(1);
    await expect
      .poll(() => backend.requests('notificationSubscribe').at(-1)?.body.user_id)
      .toBe(String(backend.accounts.all.find(account => account.name === name)?.id));
    if (home === 'DASHBOARDIJOIN') {
      await answerPopup(page, new RegExp(`Akun ${provider} ini belum punya nomor`, 'i'), 'Masuk Cara Lain');
      await app.expectStack(home, 'AUTHMENU');
    }

    await page.reload();
    await app.expectStack(home);
    expect((await stateOf(app)).profile.name).toBe(name);
  });
}

test("a person signs in by hand inside the phone's frame", async ({ app, page }) => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.goto(app.origin);
  const phone = page.frameLocator('iframe[title="Kelvo"]');
  await phone.getByRole('button', { name: 'Masuk', exact: true }).click();
  await phone.getByRole('button', { name: 'Lanjut dengan Gmail' }).click();
  await phone.frameLocator('iframe').getByRole('link', { name: 'Sari' }).click();
  await expect(phone.getByTestId('screen-Dashboard')).toBeVisible();
});

/** Answers a function that starts the app by the callback of the provider's page, behind which the phone has ended it. */
async function chooseBehindApp(app: App, name = 'Sari') {
  const callback = await browser(app.page).getByRole('link', { name }).getAttribute('href');
  return () => app.page.goto(`${app.origin}/app?link=${encodeURIComponent(String(callback))}`);
}

test('the callback goes on with its login when it starts the app, but not at the next start', async ({
  app,
  page,
  backend,
}) => {
  await openMenu(app);
  // A lost password takes its time.
  await page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() - 600_000;
  });
  await way(page, 'google').click();
  const startByCallback = await chooseBehindApp(app);
  await startByCallback();
  await app.expectStack('DASHBOARD');
  await expectUncovered(app);

  await app.call('storage.clearMultipleDataFromLocalStorage', ['bearerToken', 'profile']);
  await startByCallback();
  await app.expectStack('ONBOARDING');
  await page.waitForTimeout(500);
  expect(backend.requests('getCiamTokenId')).toHaveLength(1);
});

test('for a user who is signed in it finishes a linking as well as a new login', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.active);
  account.email = '';
  await app.signIn();
  await app.go('EDITPROFILE');
  await page.getByTestId('socialBinding').getByRole('button', { name: 'Google' }).click();
  const link = await chooseBehindApp(app, 'Pakai akun baru');
  // The start asks twice.
  backend.failOnce('getProfile', { cutOff: 'before' });
  backend.failOnce('getProfile', { cutOff: 'before' });
  await link();
  await answerPopup(page, 'Profil berhasil diperbarui!', 'Oke');
  expect(account.email).not.toBe('');

  await app.go('AUTHMENU', { isRelogin: true });
  await way(page, 'google').click();
  const logIn = await chooseBehindApp(app, account.email);
  await logIn();
  await expect.poll(() => backend.requests('getCiamLogin')).toHaveLength(1);
  await expectUncovered(app);
  await app.expectStack('DASHBOARD');
});

test('the callback takes the place of the word that a session has ended', async ({ app, page, backend }) => {
  backend.accounts.revokeToken((await app.storeSession()).token);
  await app.open();
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  await way(page, 'google').click();
  const startByCallback = await chooseBehindApp(app);
  await startByCallback();
  await app.expectStack('DASHBOARD');
  await expectUncovered(app);
  await expect(popup(page)).toBeHidden();
});

test('a sign-up from the package choice goes on to the number', async ({ app, page }) => {
  await openMenu(app, {}, { isLogin: false, isSelectBundle: true });
  expect(await sourcesIn(page)).toEqual(['google', 'facebook', 'apple', 'non_kelvo_msisdn']);
  await page.getByRole('button', { name: 'Daftar dengan Facebook' }).click();
  await browser(page).getByRole('link', { name: 'akun baru' }).click();

  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER');
  await expectUncovered(app);
});

test('leaving, cancelling and failing all allow another try', async ({ app, page, backend }) => {
  await openMenu(app);
  const sari = browser(page).getByRole('link', { name: 'Sari' });

  await way(page, 'google').click();
  await expect(sari).toBeVisible();
  await app.pressBack();
  await way(page, 'google').click();
  await browser(page).getByRole('link', { name: 'Batal' }).click();

  await way(page, 'facebook').click();
  await browser(page).getByRole('link', { name: 'tanpa email' }).click();
  await expect(popup(page)).toContainText('Email kamu tidak ditemukan');
  await popup(page).getByRole('button').click();

  backend.failOnce('ciamSocmedAuth', { cutOff: 'before' });
  await way(page, 'google').click();
  await popup(page).getByRole('button').click();

  await way(page, 'google').click();
  await sari.click();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getCiamTokenId')).toHaveLength(2);
});

test('only the callback of an open attempt counts, and it waits for no switches', async ({ app, page, backend }) => {
  backend.fail('getFeatureStatus', { body: { status: 0 } });
  await openMenu(app);
  await app.call('links.receive', 'kelvo://ciam/callback?code=forged&state=forged');

  await way(page, 'google').click();
  const sari = browser(page).getByRole('link', { name: 'Sari' });
  const callback = await sari.getAttribute('href');
  await app.call('links.receive', 'kelvo://ciam/callback.evil.example/?code=forged');
  await expect(sari).toBeHidden();
  await app.call('links.receive', `https://evil.example/?next=${callback}`);
  await app.call('links.receive', callback);

  await app.expectStack('DASHBOARD');
  expect(backend.requests('getCiamTokenId').map(({ url }) => url.split('?')[1])).toEqual([callback?.split('?')[1]]);
});

test('without a browser the page opens in the app, also when no user agent comes', async ({ app, page, backend }) => {
  await openMenu(app, { inAppBrowser: { isAvailable: false } });
  const releases = [backend.hold('getUserAgent'), backend.hold('getUserAgent')];
  await way(page, 'google').click();
  await app.expectPage('SOCMEDAUTH');
  await page.getByTestId('ArrowBackBtn').last().click();
  await app.expectStack('ONBOARDING', 'AUTHMENU');

  await way(page, 'google').click();
  const callback = await webView(page).getByRole('link', { name: 'Sari' }).getAttribute('href');
  await app.call('webView.navigate', 'kelvo://ciam/callback');
  const finishLogin = backend.hold('getCiamLogin');
  for (let report = 0; report < 3; report++) await app.call('webView.navigate', callback);

  await expect.poll(() => backend.requests('getCiamLogin')).toHaveLength(1);
  await app.expectStack('ONBOARDING', 'AUTHMENU');
  finishLogin();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getCiamTokenId')).toHaveLength(1);
  releases.forEach(release => release());
});

for (const { platform, told } of [
  { platform: 'android', told: 'Android' },
  { platform: 'ios', told: 'iPhone' },
]) {
  test(`on ${platform} the page in the app gets the server's user agent, but not Facebook's`, async ({ app, page }) => {
    await openMenu(app, { platform, inAppBrowser: { isAvailable: false } });
    await way(page, 'google').click();
    await webView(page).getByRole('link', { name: 'Sari' }).waitFor();
    expect(await app.call('webView.userAgent')).toContain(told);
    await page.getByTestId('ArrowBackBtn').last().click();
    await expect(page.getByTestId('webView')).toBeHidden();

    await way(page, 'facebook').click();
    await webView(page).getByRole('link', { name: 'Sari' }).waitFor();
    expect(await app.call('webView.userAgent')).toBeUndefined();
  });
}

for (const { platform, shown } of [
  { platform: 'android', shown: ['misdn', 'google', 'facebook', 'non_kelvo_msisdn'] },
  { platform: 'ios', shown: ['misdn', 'google', 'facebook', 'apple', 'non_kelvo_msisdn'] },
]) {
  test(`on ${platform} a restricted way in offers the others`, async ({ app, page, backend }) => {
    Object.assign(appSettingsOf(backend.world).switches, { LOGIN_APPLE: false, LOGIN_FACEBOOK: false });
    await openMenu(app, { platform });
    await expect.poll(() => sourcesIn(page)).toEqual(shown);

    await way(page, 'facebook').click();
    await expect(popup(page)).toContainText('Metode Login Lagi Dibatasin');
    expect(await sourcesIn(popup(page))).toEqual(['misdn', 'google', 'non_kelvo_msisdn']);
    await popup(page).getByTestId('btnloginnon_kelvo_msisdn').click();

    await app.expectPage('MSISDNAUTH');
    expect(await app.call('navigation.params')).toMatchObject({ isLogin: true });
    await expect(popup(page)).toBeHidden();
    expect(backend.requests('ciamSocmedAuth')).toEqual([]);
  });
}

test('with every way in switched off the popup only closes', async ({ app, page, backend }) => {
  const { switches } = appSettingsOf(backend.world);
  for (const name of ['LOGIN_GOOGLE', 'LOGIN_FACEBOOK', 'LOGIN_APPLE', 'REGISTER_MSISDN']) switches[name] = false;
  await openMenu(app, {}, { isLogin: false });

  await way(page, 'google').click();
  await expect(popup(page)).toContainText('Metode Pendaftaran Lagi Dibatasin');
  expect(await sourcesIn(popup(page))).toEqual([]);
  await popup(page).getByRole('button', { name: 'Coba Lagi Nanti' }).click();
  await expect(popup(page)).toBeHidden();
});

test('a new login has no bar unless a relink runs, which the back key calls off', async ({ app, page }) => {
  await openMenu(app, {}, { isRelogin: true });
  expect(await sourcesIn(page)).toEqual(['google', 'facebook', 'apple', 'non_kelvo_msisdn']);
  await expect(way(page, 'facebook')).toHaveText('Masuk dengan Facebook');
  await expect(page.getByTestId('ArrowBackBtn')).toBeHidden();

  await app.call('store.dispatch', { type: 'SET_EWALLET_RELINK', value: { isRunning: true } });
  await expect(page.getByText('Masuk lagi dulu, yuk')).toBeVisible();
  await expect(page.getByTestId('ArrowBackBtn')).toBeVisible();

  await page.getByRole('link', { name: 'Kebijakan Privasi' }).last().click();
  await expect(webView(page).getByRole('heading')).toHaveText('Kebijakan Privasi');
  await app.pressBack();
  await way(page, 'non_kelvo_msisdn').click();
  await app.expectPage('MSISDNAUTH');
  await app.pressBack();
  await app.expectPage('AUTHMENU');
  expect((await stateOf(app)).ewallet.relink).toMatchObject({ isRunning: true });

  await app.pressBack();
  await app.expectStack('ONBOARDING');
  expect((await stateOf(app)).ewallet.relink).toMatchObject({ isRunning: false });
});

test('the mobile network signs its own number in, while Wi-Fi asks for a code', async ({ app, page, backend }) => {
  await openMenu(app);
  networkOf(backend.world).phone = demoNumbers.active;
  await way(page, 'misdn').click();
  await app.expectPage('MSISDNAUTH');
  await expectUncovered(app);
  await app.pressBack();
  await app.expectPage('AUTHMENU');

  await app.call('connection.set', { type: 'cellular', ipAddress: '10.20.0.4' });
  await tapTwice(page, 'misdn');
  await app.expectStack('DASHBOARD');
  await expectUncovered(app);
  expect(backend.requests('postEnrichment').map(({ headers }) => headers['x-macip'])).toEqual(['203.0.113.7']);
});

test('a SIM that is named by hand signs in at the start', async ({ app, page }) => {
  await page.goto(`${app.origin}/?sim=085100000002`);
  await expect(page.getByText('Bima')).toBeVisible();
});

test("each of the network's refusals leaves a way forward", async ({ app, page, backend }) => {
  await openMenu(app);
  await app.call('connection.set', { type: 'cellular' });

  async function refuse(code: string) {
    backend.failOnce('postEnrichment', { body: { status: 0, result_code: code } });
    await way(page, 'misdn').click();
  }

  for (const [code, next] of [
    ['300001', 'MSISDNAUTH'],
    ['300015', 'LIVECHAT'],
    ['300003', 'LIVECHAT'],
    ['300002', 'AUTHMENU'],
    ['ERRLG031', 'AUTHMENU'],
    ['ERRLG033', 'AUTHMENU'],
    ['300029', 'ONBOARDING'],
  ]) {
    await refuse(code);
    if (next !== 'MSISDNAUTH') await popup(page).getByRole('button').last().click();
    await app.expectPage(next);
    await expectUncovered(app);
    await app.call('navigation.AppRouteNavigate', 'AUTHMENU', { isLogin: true });
  }
  expect(await app.call('links.opened')).toEqual([
    'sms:4444?body=REG Nomor Induk Kependudukan%23Nomor Kartu Keluarga%23',
  ]);
});

test('the prompt to link an account answers its caller once, after it has closed', async ({ app, page }) => {
  type Driven = { kelvo: { store: { dispatch(action: object): void } }; answers?: string[] };
  const raise = (content: string) =>
    page.evaluate(wanted => {
      const driven = globalThis as unknown as Driven;
      const answers = (driven.answers ??= []);
      const value = {
        isShowModal: true,
        content: wanted,
        onPress: (provider: string) => answers.push(provider),
        ...(wanted && { onCloseModal: () => answers.push(`closed ${wanted}`) }),
      };
      driven.kelvo.store.dispatch({ type: 'SET_SOCMED_BINDING', value });
    }, content);
  const prompt = page.getByTestId('socialBinding');
  const close = prompt.getByRole('button', { name: 'Tutup' });

  await openMenu(app);
  await raise('mixtape');
  await expect(prompt).toContainText('buat dengerin Mixtape');
  await app.pressBack();
  await close.click();
  await expect(prompt).toBeHidden();
  await app.expectPage('AUTHMENU');

  await raise('');
  await expect(prompt).toContainText('Lengkapi akunmu dengan email');
  await close.click();
  await expect(prompt).toBeHidden();

  await raise('discover');
  await prompt.getByRole('button', { name: 'Hubungkan dengan Google' }).dblclick();
  await expect(prompt).toBeHidden();
  expect(await page.evaluate(() => (globalThis as unknown as Driven).answers)).toEqual(['closed mixtape', 'google']);
});
