import { demoNumbers } from '../sandbox/demoAccounts';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { linkDana } from './support/paying';
import { answerPopup } from './support/presses';

const card = ({ page }: App) => page.getByTestId('Wallet-dana');
const walletOf = (backend: Backend) => danaOf(backend.accounts.get(demoNumbers.active));

const fromPayment = { isFromPayment: true, isGoBackAfterBinding: true };

async function linkAndReturnToPayment(app: App) {
  await card(app).click();
  await linkDana(app.page);
  await expect(card(app)).toContainText('150.000');
  await answerPopup(app.page, 'DANA berhasil terhubung', 'Oke');
  await app.expectStack('DASHBOARD');
}

test('a wallet is linked at the second try, becomes the main one and leads back to the payment', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('LINKPAYMENT', fromPayment);
  await card(app).click();
  await linkDana(page, 'cancel');
  await answerPopup(page, 'Coba Lagi', 'Coba Lagi');
  await app.expectStack('DASHBOARD', 'LINKPAYMENT');

  await linkAndReturnToPayment(app);
  expect(walletOf(backend)).toMatchObject({ isLinked: true, isPreferred: true });
  expect(backend.requests('leaPaymentDanaBinding')).toHaveLength(1);
});

test('a linking that nobody can tell of is not called failed, and a lost balance can be read again', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('LINKPAYMENT');
  await card(app).click();
  backend.failOnce('leaPaymentDanaBinding', { cutOff: 'after' });
  const restore = backend.fail('leaPaymentList', { cutOff: 'before' });
  await linkDana(page);
  await answerPopup(page, 'masih kami cek', 'Oke');
  await app.expectStack('DASHBOARD', 'LINKPAYMENT');

  restore();
  backend.failOnce('leaPaymentDanaBalance', { cutOff: 'before' });
  await app.pressBack();
  await app.go('LINKPAYMENT');
  await expect(card(app)).toContainText('Terhubung');
  await card(app).getByTestId('ReloadBalance').click();
  await expect(card(app)).toContainText('150.000');

  backend.failOnce('leaPaymentDanaBalance', { body: { status: 0 } });
  await app.pressBack();
  await app.go('LINKPAYMENT');
  await card(app).getByTestId('ReloadBalance').waitFor();
  await card(app).click();
  await app.expectPage('LINKPAYMENTINTRUCTION');
  await page.getByTestId('ReloadBalance').filter({ visible: true }).click();
  await expect(page.getByText('150.000').filter({ visible: true })).toBeInViewport();
});

test('a wallet is made the main one, and an unlinking that failed halfway can be finished', async ({
  app,
  page,
  backend,
}) => {
  walletOf(backend).isLinked = true;
  await app.signIn();
  const release = backend.hold('leaPaymentDanaBalance');
  await app.go('LINKPAYMENT');
  await card(app).click();
  await app.expectPage('LINKPAYMENTINTRUCTION');
  release();
  await expect(page.getByText('Rp 150.000').filter({ visible: true })).toBeInViewport();
  await page.getByRole('tab', { name: 'Syarat dan Ketentuan' }).click();
  await expect(page.getByText('Satu akun Kelvo')).toBeInViewport();
  await app.pressBack();
  await app.expectPage('LINKPAYMENTINTRUCTION');

  await page.getByTestId('MakeMainWallet').click();
  await answerPopup(page, 'Ya, Ganti', 'Ya, Ganti');
  await expect(page.getByTestId('MakeMainWallet')).toBeDisabled();
  expect(walletOf(backend).isPreferred).toBe(true);

  backend.failOnce('updateSettingEwalletPreferred', { body: { status: 0 } });
  await page.getByTestId('UnlinkWallet').click();
  await answerPopup(page, 'Ya, Putuskan', 'Ya, Putuskan');
  await page.getByTestId('popup').getByRole('button').first().click();
  expect((await app.state()).ewallet.ewalletList.dana.verified).toBe(false);

  await page.getByTestId('UnlinkWallet').click();
  await answerPopup(page, 'Ya, Putuskan', 'Ya, Putuskan');
  await answerPopup(page, 'DANA', 'Oke');
  await app.expectStack('DASHBOARD', 'LINKPAYMENT');
  await expect(card(app)).toContainText('Belum terhubung');
});

for (const [operation, cutOff] of [
  ['leaPaymentDanaUnbinding', 'after'],
  ['leaPaymentList', 'before'],
] as const) {
  test(`an unlinked wallet is said to be so, though "${operation}" got no answer`, async ({ app, page, backend }) => {
    walletOf(backend).isLinked = true;
    await app.signIn();
    await app.go('LINKPAYMENT');
    await card(app).click();
    backend.failOnce(operation, { cutOff });
    await page.getByTestId('UnlinkWallet').click();
    await answerPopup(page, 'Ya, Putuskan', 'Ya, Putuskan');
    await answerPopup(page, 'DANA', 'Oke');
    await app.expectStack('DASHBOARD', 'LINKPAYMENT');
    await expect(card(app)).toContainText('Belum terhubung');
  });
}

for (const [name, place] of [
  ['the list', 'LINKPAYMENT'],
  ["the wallet's own page", 'LINKPAYMENTINTRUCTION'],
]) {
  test(`a link that has lapsed is renewed by a new login from ${name}`, async ({ app, page, backend }) => {
    const { token } = await app.signIn();
    Object.assign(walletOf(backend), { isLinked: true, lapsedTokens: [token] });
    const release = backend.hold('leaPaymentDanaBalance');
    await app.go('LINKPAYMENT');
    if (place !== 'LINKPAYMENT') await card(app).click();
    await app.expectPage(place);
    release();
    await page.getByText('Perlu dihubungkan ulang').filter({ visible: true }).click();
    await answerPopup(page, 'Hubungkan Ulang', 'Hubungkan Ulang');
    await page.getByTestId('btnlogingoogle').click();
    await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Sari' }).click();

    await expect(card(app)).toContainText('150.000');
    await answerPopup(page, 'DANA', 'Oke');
    await app.expectStack('DASHBOARD', 'LINKPAYMENT');
    expect((await app.state()).ewallet.relink.isRunning).toBe(false);
  });
}

test('a login that DANA asks for while it is linked can be left, and leads back to the wallets', async ({
  app,
  page,
  backend,
}) => {
  async function beAskedToLogIn() {
    backend.failOnce('leaPaymentDanaBinding', { body: { status: 0, message: 'please relog' } });
    await card(app).click();
    await linkDana(page);
    await answerPopup(page, 'Sesi kamu udah habis', 'Masuk Lagi');
    await app.expectStack('DASHBOARD', 'LINKPAYMENT', 'AUTHMENU');
  }
  await app.signIn();
  await app.go('LINKPAYMENT', fromPayment);
  await beAskedToLogIn();
  await page.getByRole('button', { name: 'ArrowBackBtn' }).click();
  await app.expectStack('DASHBOARD', 'LINKPAYMENT');

  await beAskedToLogIn();
  await page.getByTestId('btnlogingoogle').click();
  await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Sari' }).click();
  await app.expectStack('DASHBOARD', 'LINKPAYMENT');
  await linkAndReturnToPayment(app);
});
