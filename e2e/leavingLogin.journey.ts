import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/kit';
import { expect, test, type App } from './support';
import { lastCode, logInByCode } from './support/codes';
import { button } from './support/presses';

const way = (page: Page, source: string) => page.getByTestId(`btnlogin${source}`);
const cover = (page: Page) => page.getByTestId('Loading');

/** Lets a held answer go, and gives the app the time to act on it. */
async function answerLate(page: Page, release: () => void) {
  await Promise.all([page.waitForEvent('requestfinished'), release()]);
  await page.waitForTimeout(300);
}

async function pressBackUnderCover(app: App, times = 1) {
  await expect(cover(app.page)).toBeVisible();
  for (let press = 0; press < times; press++) await app.pressBack();
}

test.describe('from the login menu', () => {
  test.beforeEach(async ({ app, page }) => {
    await app.open();
    await button(page, 'Masuk').click();
  });

  test("the back key calls off the provider's page, whose late answer spoils no other login", async ({
    app,
    page,
    backend,
  }) => {
    const release = backend.hold('ciamSocmedAuth');
    await way(page, 'google').click();
    await pressBackUnderCover(app);
    await expect(cover(page)).toBeHidden();
    await expect(way(page, 'google')).toBeHidden();

    await button(page, 'Masuk').click();
    await way(page, 'non_kelvo_msisdn').click();
    await page.getByTestId('PhoneNumberInput').fill(demoNumbers.active);
    await button(page, 'Lanjut').click();
    await page.getByTestId('CodeInput').waitFor();
    await answerLate(page, release);
    await expect(page.getByTitle('In-app browser')).toBeHidden();

    await page.getByTestId('CodeInput').fill(lastCode(backend));
    await button(page, 'Lanjut').click();
    await app.expectStack('DASHBOARD');
  });

  test('the back key calls off the request for a code', async ({ app, page, backend }) => {
    const release = backend.hold('getOTP', { body: { status: 0 } });
    await way(page, 'non_kelvo_msisdn').click();
    await button(page, 'Lanjut').click();
    await expect.poll(() => backend.requests('getOTP')).toHaveLength(1);
    await pressBackUnderCover(app);
    await expect(cover(page)).toBeHidden();

    await answerLate(page, release);
    await expect(page.getByTestId('popup')).toBeHidden();
    await app.expectStack('ONBOARDING', 'AUTHMENU');
  });

  test('the back key waits for a code that is being checked, and for the account that follows', async ({
    app,
    page,
    backend,
  }) => {
    const [check, login] = [backend.hold('sendOTP'), backend.hold('getCiamLogin')];
    await logInByCode(page, backend, '81234567890');
    await pressBackUnderCover(app, 3);
    check();
    await expect.poll(() => backend.requests('getCiamLogin')).toHaveLength(1);
    await pressBackUnderCover(app);
    await app.expectStack('ONBOARDING', 'AUTHMENU');

    login();
    await app.expectStack('DASHBOARDIJOIN');
    await expect(cover(page)).toBeHidden();
  });

  test('a refused network login opens the number page over the menu', async ({ app, page, backend }) => {
    await app.call('connection.set', { type: 'cellular' });
    const release = backend.hold('getEnrichment');
    await way(page, 'misdn').click();
    await pressBackUnderCover(app);
    release();

    await app.expectStack('ONBOARDING', 'AUTHMENU', 'MSISDNAUTH');
  });
});

test("the back key calls off the e-mail's removal while its code is being sent", async ({ app, page, backend }) => {
  await app.storeSession();
  await app.open();
  await page.getByTestId('AvatarProfile').click();
  await page.getByTestId('Editprofileid').click();
  await page.getByTestId('UnlinkEmail').click();
  await button(page, 'Hapus').click();
  await page.getByText('Saya telah membaca').click();
  const release = backend.hold('getUnbindOTP');
  await button(page, 'Hapus Email').click();
  await expect(page.getByTestId('UnbindConditions')).toBeHidden();
  await pressBackUnderCover(app);
  await expect(cover(page)).toBeHidden();

  await answerLate(page, release);
  await app.expectStack('DASHBOARD', 'PROFILE', 'EDITPROFILE');
});
