import type { Page } from '@playwright/test';
import { issueNumberTokenId } from '../sandbox/features/identity/state';
import { demoNumbers } from '../sandbox/kit';
import { expect, test, type App } from './support';
import { lastCode, logInByCode, skipSeconds, WRONG_CODE } from './support/codes';
import { answerPopup, button } from './support/presses';

const NEW_NUMBER = '81234567890';

const numberField = (page: Page) => page.getByTestId('PhoneNumberInput');
const codeField = (page: Page) => page.getByTestId('CodeInput');
const next = (page: Page) => button(page, 'Lanjut');
const resend = (page: Page) => button(page, 'Kirim lagi');

async function openMenu(app: App, setup = {}) {
  await app.open(setup);
  await button(app.page, 'Masuk').click();
}

async function openNumberPage(app: App, setup = {}) {
  await openMenu(app, setup);
  await app.page.getByTestId('btnloginnon_kelvo_msisdn').click();
}

async function openCodePage(app: App, setup = {}) {
  await openNumberPage(app, setup);
  await numberField(app.page).fill(demoNumbers.active);
  await next(app.page).click();
  await codeField(app.page).waitFor();
}

async function submit(page: Page, code: string) {
  await codeField(page).fill(code);
  await next(page).click();
}

test('a subscriber gets in after a wrong code, and is still in at the next start', async ({ app, page, backend }) => {
  await openCodePage(app);
  await codeField(page).click();
  await page.keyboard.type('12a345');
  await expect(next(page)).toBeDisabled();
  await codeField(page).click({ force: true });
  await expect(codeField(page)).not.toBeFocused();

  await submit(page, WRONG_CODE);
  await answerPopup(page, 'Kode OTP salah', 'Coba Lagi');
  await expect(codeField(page)).toHaveValue('');

  await submit(page, lastCode(backend));
  await app.expectStack('DASHBOARD');
  await expect(page.getByText('Sari Wulandari')).toBeVisible();
  await expect(page.getByTestId('Loading')).toBeHidden();

  await page.reload();
  await app.expectStack('DASHBOARD');
});

test('a new number gets an account and the dashboard of those who have yet to join', async ({ app, page, backend }) => {
  await openMenu(app);
  await logInByCode(page, backend, NEW_NUMBER);

  await app.expectStack('DASHBOARDIJOIN');
  expect((await app.state()).profile).toMatchObject({ phone: `62${NEW_NUMBER}`, accountStatus: 'registered' });
  await expect(page.getByTestId('Loading')).toBeHidden();
});

for (const [who, number, stack] of [
  ['a new number', NEW_NUMBER, ['DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER']],
  [
    'an account without an order',
    demoNumbers.registered,
    ['DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER'],
  ],
  ['a subscriber', demoNumbers.active, ['DASHBOARD']],
] as const) {
  test(`from the package choice ${who} goes on to ${stack.at(-1)}`, async ({ app, page, backend }) => {
    await app.open();
    await app.expectPage('ONBOARDING');
    await app.call('navigation.AppRouteNavigate', 'AUTHMENU', { isLogin: false, isSelectBundle: true });
    await logInByCode(page, backend, number);
    await app.expectStack(...stack);
    await expect(page.getByTestId('Loading')).toBeHidden();
  });
}

test('an invited number goes on to choose a number, also after a failed sign-up', async ({ app, page, backend }) => {
  await openMenu(app);
  await app.call('store.dispatch', { type: 'SET_REFERRAL_CODE', value: 'SARI851' });
  const tokenId = { tokenId: issueNumberTokenId(backend.world, NEW_NUMBER), isUserToken: false };
  backend.fail('sendOTP', { body: { status: 1, tokenId } });
  backend.failOnce('getCiamAuthCode', { cutOff: 'before' });
  await logInByCode(page, backend, NEW_NUMBER);
  await answerPopup(page, 'lagi ada kendala', 'Tutup');

  await skipSeconds(page, backend, 61);
  await logInByCode(page, backend, NEW_NUMBER);
  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER');
  await expect(page.getByTestId('Loading')).toBeHidden();
});

test('the number is cleaned, looked up and judged', async ({ app, page, backend }) => {
  await openNumberPage(app);
  await numberField(page).pressSequentially('0');
  await expect(numberField(page)).toHaveValue('');

  await numberField(page).fill('+62 812-3456-7890');
  await expect(page.getByText('812 3456 7890')).toBeVisible();
  await expect(page.getByTestId('OperatorLogo')).toBeVisible();
  expect(backend.requests('getPhoneProvider').map(({ path }) => path)).toEqual(['0812']);

  await numberField(page).fill('700123456');
  await expect(page.getByText('Nomor tidak valid')).toBeVisible();
  await expect(next(page)).toBeDisabled();
  await expect(page.getByTestId('OperatorLogo')).toBeHidden();

  backend.failOnce('getPhoneProvider', { cutOff: 'before' });
  await numberField(page).fill('81234567890');
  await expect(next(page)).toBeEnabled();
  await expect.poll(() => backend.requests('getPhoneProvider').length).toBe(3);
  await expect(page.getByText('Nomor tidak valid')).toBeHidden();

  await numberField(page).fill(demoNumbers.paid);
  backend.failOnce('getOTP', { body: { status: 0, error_code: 404, message: 'Aktifkan SIM kamu dulu' } });
  await next(page).click();
  await expect(page.getByTestId('OperatorLogo')).toBeVisible();
  await expect(page.getByText('Aktifkan SIM kamu dulu')).toBeVisible();
  await numberField(page).click();
  await page.keyboard.press('Backspace');
  await expect(numberField(page)).toHaveValue('8510000000');
  await expect(page.getByText('Pastiin nomor HP kamu benar')).toBeVisible();
});

test('a new code can be had only at 00:00, and only three times a day', async ({ app, page, backend }) => {
  await openCodePage(app);
  for (let sent = 1; sent <= 3; sent++) {
    await expect(page.getByRole('timer')).toHaveText(/^(01:00|00:5\d)$/);
    await expect(resend(page)).toBeDisabled();
    expect(backend.requests('getOTP')).toHaveLength(sent);
    await skipSeconds(page, backend, 61);
    await expect(page.getByRole('timer')).toHaveText('00:00');
    await resend(page).click();
  }

  await answerPopup(page, /udah 3x minta.*dalam 24 jam/, 'Chat Miora');
  await expect(page.getByTestId('Chat')).toBeVisible();
  await app.pressBack();
  await expect(page.getByRole('timer')).toHaveText(/^(24:00:00|23:59:\d\d)$/);
  await expect(resend(page)).toBeDisabled();
});

test('three wrong codes lock the number until the wait is over', async ({ app, page, backend }) => {
  await openCodePage(app);
  for (let wrong = 1; wrong < 3; wrong++) {
    await submit(page, WRONG_CODE);
    await answerPopup(page, 'Kode OTP salah', 'Coba Lagi');
  }
  await submit(page, WRONG_CODE);
  await answerPopup(page, /Terlalu sering salah kode.*15 menit/, 'Oke');
  await expect(page.getByRole('timer')).toHaveText(/^(15:00|14:\d\d)$/);

  await skipSeconds(page, backend, 901);
  await resend(page).click();
  await expect(resend(page)).toBeDisabled();
  await submit(page, lastCode(backend));
  await app.expectStack('DASHBOARD');
});

test('whoever steps back from the code goes on with it', async ({ app, page, backend }) => {
  await openCodePage(app);
  await app.pressBack();
  await expect(numberField(page)).toHaveValue('85100000001');

  await next(page).click();
  await submit(page, lastCode(backend));
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getOTP')).toHaveLength(1);
});

test('whoever leaves to read the code, and comes back to a new start, goes on with it', async ({
  app,
  page,
  backend,
}) => {
  await openCodePage(app);
  await submit(page, WRONG_CODE);
  await answerPopup(page, 'Kode OTP salah', 'Coba Lagi');
  await page.reload();
  await button(page, 'Masuk').click();
  await page.getByTestId('btnloginnon_kelvo_msisdn').click();
  await numberField(page).fill(demoNumbers.active);
  await next(page).click();
  await expect(resend(page)).toBeDisabled();
  await expect(page.getByRole('timer')).toHaveText(/^00:[1-5]\d$/);

  await submit(page, lastCode(backend));
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getOTP')).toHaveLength(1);
});

test('another number gets its own code, and the first goes on with the one it has', async ({ app, page, backend }) => {
  await openCodePage(app);
  const code = lastCode(backend);
  await app.pressBack();
  await numberField(page).fill(demoNumbers.registered);
  await next(page).click();
  await codeField(page).waitFor();
  await app.pressBack();

  await numberField(page).fill(demoNumbers.active);
  await next(page).click();
  await submit(page, code);
  await app.expectStack('DASHBOARD');
});

test('a code by SMS fills itself in, also the one sent after the first has expired', async ({ app, page, backend }) => {
  const receiveCode = () =>
    app.call('smsRetriever.receive', `<#> Kode Kelvo kamu ${lastCode(backend)}, berlaku 5 menit`);
  await openCodePage(app);
  await receiveCode();
  await expect(codeField(page)).toHaveValue(lastCode(backend));
  expect(backend.requests('sendOTP')).toEqual([]);

  await skipSeconds(page, backend, 301);
  await next(page).click();
  await answerPopup(page, 'kedaluwarsa', 'Coba Lagi');
  await resend(page).click();
  await expect(resend(page)).toBeDisabled();
  await receiveCode();
  await next(page).click();
  await app.expectStack('DASHBOARD');
});

test('a lost connection keeps the number and the attempt, and a double tap sends once', async ({
  app,
  page,
  backend,
}) => {
  await openNumberPage(app, { smsRetriever: { isAvailable: false } });
  await numberField(page).fill(demoNumbers.active);
  const restore = backend.fail('getOTP', { cutOff: 'before' });
  await next(page).click();
  await answerPopup(page, 'Verifikasi belum berhasil', 'Coba Lagi');
  restore();
  const requestsBefore = backend.requests('getOTP').length;

  const release = backend.hold('getOTP');
  await next(page).focus();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('Loading')).toBeVisible();
  await page.keyboard.press('Enter');
  await page.waitForTimeout(400);
  release();
  await codeField(page).waitFor();
  expect(backend.requests('getOTP')).toHaveLength(requestsBefore + 1);

  const reconnect = backend.fail('sendOTP', { cutOff: 'before' });
  await submit(page, lastCode(backend));
  await answerPopup(page, 'Verifikasi belum berhasil', 'Coba Lagi');
  reconnect();

  const checksBefore = backend.requests('sendOTP').length;
  await codeField(page).fill(lastCode(backend));
  await next(page).dblclick();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('sendOTP')).toHaveLength(checksBefore + 1);
});
