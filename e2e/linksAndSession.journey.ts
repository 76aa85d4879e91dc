import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { holdOrder } from '../sandbox/features/orders/held';
import { expect, test, type App } from './support';
import { logInByCode, WRONG_CODE } from './support/codes';
import { answerPopup, button } from './support/presses';

const link = (query: string) => `https://kelvo.example/deeplink?${query}`;
const REFERRAL_LINK = link('type=referral&code=SARI851');
const JOIN_LINK = link('type=signup');
const NEW_NUMBER = '81234567890';

const cover = (page: Page) => page.getByTestId('Loading');
const pendingLink = async (app: App) => (await app.state()).deeplink.url;
/** Long enough for a link or an answer to have acted. */
const settle = (page: Page) => page.waitForTimeout(500);

test.describe('during a login', () => {
  test.beforeEach(async ({ app, page }) => {
    await app.open();
    await button(page, 'Masuk').click();
  });

  test("a link waits for a new number's account, and is left to its dashboard", async ({ app, page, backend }) => {
    const release = backend.hold('sendOTP');
    await logInByCode(page, backend, NEW_NUMBER);
    await expect.poll(() => backend.requests('sendOTP')).toHaveLength(1);
    await app.call('links.receive', REFERRAL_LINK);
    await settle(page);
    release();

    await app.expectStack('DASHBOARDIJOIN', 'REFERRALLANDINGPAGE');
    await expect(cover(page)).toBeHidden();
  });

  test('a link that has waited opens once the user has read that the code is refused', async ({
    app,
    page,
    backend,
  }) => {
    const release = backend.hold('sendOTP');
    await page.getByTestId('btnloginnon_kelvo_msisdn').click();
    await page.getByTestId('PhoneNumberInput').fill(NEW_NUMBER);
    await button(page, 'Lanjut').click();
    await page.getByTestId('CodeInput').fill(WRONG_CODE);
    await button(page, 'Lanjut').click();
    await expect.poll(() => backend.requests('sendOTP')).toHaveLength(1);
    await app.call('links.receive', REFERRAL_LINK);
    await settle(page);
    await app.expectStack('ONBOARDING', 'AUTHMENU', 'MSISDNAUTH');

    release();
    await page.getByTestId('popup').getByRole('button').first().click();
    await app.expectStack('ONBOARDING', 'REFERRALLANDINGPAGE');
  });

  test('an invitation opens at once, and its code outlasts a visit that was too short to load it', async ({
    app,
    page,
    backend,
  }) => {
    const invitation = backend.hold('getReferralContent');
    await app.call('links.receive', REFERRAL_LINK);
    await app.expectStack('ONBOARDING', 'REFERRALLANDINGPAGE');
    await expect(cover(page)).toBeVisible();
    await app.pressBack();
    await expect(cover(page)).toBeHidden();
    invitation();
    await settle(page);
    expect(await app.stack()).toEqual(['ONBOARDING']);
    expect((await app.state()).referral.code).toBe('SARI851');
  });
});

test('a link that starts the app waits while its user is asked to log in again', async ({ app, page, backend }) => {
  const { token } = await app.storeSession();
  backend.accounts.revokeToken(token);
  await app.open({ links: { launchLink: REFERRAL_LINK } });
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  await settle(page);
  await app.expectStack('ONBOARDING', 'AUTHMENU');
  await app.pressBack();
  await app.expectStack('ONBOARDING', 'REFERRALLANDINGPAGE');
});

test('a link that has waited for a user who has to log in again opens nothing for somebody else', async ({
  app,
  page,
  backend,
}) => {
  const { token } = await app.storeSession();
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  backend.accounts.revokeToken(token);
  await app.open({ links: { launchLink: link(`type=request_gift&request_id=${orderId}`) } });
  await answerPopup(page, 'Masuk lagi dulu, yuk', 'Oke');
  await app.expectStack('ONBOARDING', 'AUTHMENU');
  await logInByCode(page, backend, demoNumbers.friend.slice(2));
  await app.expectStack('DASHBOARD');
  await expect(cover(page)).toBeHidden();
  await settle(page);
  expect(await app.stack()).toEqual(['DASHBOARD']);
});

test.describe('after a start that could not load the profile', () => {
  test.beforeEach(async ({ app, backend }) => {
    await app.storeSession();
    // The start asks twice.
    backend.failOnce('getProfile', { body: { status: 0 } });
    backend.failOnce('getProfile', { body: { status: 0 } });
  });

  test('a link finds the subscriber, whose dashboard drops a newcomer’s', async ({ app, page }) => {
    await app.open({ links: { launchLink: JOIN_LINK } });
    await app.expectStack('DASHBOARD');
    await expect(cover(page)).toBeHidden();
    await expect.poll(() => pendingLink(app)).toBe('');
    await settle(page);
    expect(await app.stack()).toEqual(['DASHBOARD']);
  });

  test("a link opens as a newcomer's while the profile stays away", async ({ app, page, backend }) => {
    backend.fail('getProfile', { body: { status: 0 } });
    await app.open({ links: { launchLink: JOIN_LINK } });
    await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
    await expect(cover(page)).toBeHidden();
    expect(await app.call('storage.getBearerTokenFromLocalStorage')).toBeTruthy();
  });

  test('a link that newcomers and subscribers share waits for the profile', async ({ app, page, backend }) => {
    const lift = backend.fail('getProfile', { body: { status: 0 } });
    await app.open({ links: { launchLink: link('type=flashsale') } });
    await button(page, 'Masuk').waitFor();
    await settle(page);
    await app.expectStack('ONBOARDING');
    lift();
    await app.leaveAndReturn();
    await app.expectStack('DASHBOARD', 'TOPUPPAGE', 'VODAZOFLASHSALE');
  });

  test('a link for the subscriber opens nothing for somebody else who logs in', async ({ app, page, backend }) => {
    const lift = backend.fail('getProfile', { body: { status: 0 } });
    const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
    await app.open({ links: { launchLink: link(`type=request_gift&request_id=${orderId}`) } });
    await button(page, 'Masuk').click();
    await app.expectStack('ONBOARDING', 'AUTHMENU');
    lift();
    await logInByCode(page, backend, demoNumbers.friend.slice(2));
    await app.expectStack('DASHBOARD');
    await expect(cover(page)).toBeHidden();
    await settle(page);
    expect(await app.stack()).toEqual(['DASHBOARD']);
  });

  test('logging in takes no code', async ({ app, page }) => {
    await app.open();
    await button(page, 'Masuk').click();
    await app.expectStack('DASHBOARD');
    await expect(cover(page)).toBeHidden();
  });

  test('trying again leads to the dashboard', async ({ app, page, backend }) => {
    backend.failOnce('getOnboardingData', { body: { status: 0 } });
    await app.open();
    await button(page, 'Coba Lagi').click();
    await app.expectStack('DASHBOARD');
    await expect(cover(page)).toBeHidden();
  });
});
