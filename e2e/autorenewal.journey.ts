import { demoNumbers } from '../sandbox/demoAccounts';
import { subscribe, subscriptionsOf } from '../sandbox/features/autorenewal/state';
import { lineOf } from '../sandbox/features/line/state';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { tryAgain } from './support/loads';
import { chooseMethod, payButton, payWith } from './support/methods';
import { inWalletApp, linkDana } from './support/paying';
import { answerPopup } from './support/presses';
import { applyVoucher } from './support/vouchers';

const subscriber = (backend: Backend) => backend.accounts.get(demoNumbers.active);

async function orderPackage({ app, page }: { app: App; page: App['page'] }, id = '105') {
  await app.go('AUTORENEWALPACKAGES');
  await page.getByTestId(`Buttontearing${id}`).click();
  await page.getByTestId('ProductDetailPrimary').click();
  await app.expectPage('PAYMENTAUTORENEWAL');
}

test.beforeEach(async ({ app, backend }) => {
  lineOf(subscriber(backend)).credit = 100_000;
  await app.signIn();
});

test('a package is subscribed, paid with credit, listed and stopped', async ({ app, page, backend }) => {
  await orderPackage({ app, page });
  const total = page.getByTestId('FooterTotal').filter({ visible: true });
  await expect(total).toHaveText('Rp 55.000');
  await applyVoucher(page, demoVouchers.fixed);
  await app.pressBack();
  await page.getByTestId('Buttontearing105').click();
  await page.getByTestId('ProductDetailPrimary').click();
  await answerPopup(page, 'Vouchermu belum terpasang', 'Oke');
  await expect(total).toHaveText('Rp 55.000');
  await applyVoucher(page, demoVouchers.fixed);
  await expect(total).toHaveText('Rp 50.000');
  expect(backend.requests('createOrder').at(-1)?.body).toMatchObject({ is_autorenewal: true });
  await chooseMethod(app, 'pulsa');
  await payButton(app).dblclick();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ channel: 'pulsa', amount: 50_000 }]);
  expect(backend.requests('getPaymentListAutorenewal').length).toBeGreaterThan(0);

  await page.getByTestId('ModalFirstTimeOTP').getByText('Nanti Aja').click();
  await page.getByTestId('CloseSurvey').click();
  await page.getByText('Lihat Langganan Kamu').click();
  await app.expectStack('DASHBOARD', 'AUTORENEWALSUBSCRIPTIONS');
  const card = page.getByTestId(/^SubscriptionBSS/);
  await expect(card).toContainText('Bulanan Pas');
  await expect(card).toContainText('Metode Pembayaran - Pulsa');
  await card.click();

  await page.getByTestId('Unsubscribe').click();
  await answerPopup(page, 'berhenti berlangganan', 'Gak Jadi');
  expect(subscriptionsOf(subscriber(backend))).toHaveLength(1);
  backend.failOnce('postAutorenewalUnsubscribe', { body: { status: 0 } });
  await page.getByTestId('Unsubscribe').click();
  await answerPopup(page, 'berhenti berlangganan', 'Iya');
  await page.getByTestId('popup').getByRole('button').first().click();
  backend.failOnce('postAutorenewalUnsubscribe', { cutOff: 'after' });
  await page.getByTestId('Unsubscribe').click();
  await answerPopup(page, 'berhenti berlangganan', 'Iya');
  await app.expectStack('DASHBOARD', 'AUTORENEWALSUBSCRIPTIONS');
  await expect(page.getByText('berhasil di non-aktifkan')).toBeVisible();
  await expect(page.getByTestId('NoSubscription')).toBeVisible();
  expect(subscriptionsOf(subscriber(backend))).toEqual([]);
});

test('a topping is paid by a wallet that is linked on the way, whatever was ordered meanwhile', async ({
  app,
  page,
  backend,
}) => {
  await app.go('AUTORENEWALPACKAGES', { screen: 'AUTORENEWALSELECTTOPPING' });
  await page.getByTestId('ToppingSocial Media').click();
  await page.getByTestId('RoduzToppingBtn203').click();
  await expect(page.getByTestId('SubscribedItem')).toContainText('25.000');
  await page.getByTestId('subscribe-button').dblclick();
  await app.expectPage('PAYMENTAUTORENEWAL');
  await payWith(app, 'dana');
  await answerPopup(page, 'Hubungkan akun DANA', 'Lanjutin');

  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=topuppage');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  for (const left of ['PAYMENTVODAZO', 'TOPUPPAGE']) {
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
    await app.pressBack();
  }
  const details = backend.requests('getPaymentListAutorenewal').length;
  await page.getByTestId('Wallet-dana').click();
  await linkDana(page);
  await answerPopup(page, 'DANA berhasil terhubung', 'Oke');
  await inWalletApp(page, 'pay');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(backend.requests('getPaymentListAutorenewal')).toHaveLength(details);
  expect(backend.requests('createOrder')).toHaveLength(2);
  expect(chargesOf(backend.world)).toMatchObject([{ channel: 'dana', amount: 25_000 }]);
  expect(subscriptionsOf(subscriber(backend))).toMatchObject([{ method: 'dana', product: { id: '203' } }]);
});

test('a topping whose price has changed is subscribed to at the new one', async ({ app, page }) => {
  await app.go('AUTORENEWALPACKAGES', { screen: 'AUTORENEWALSELECTTOPPING' });
  await page.getByTestId('ToppingSocial Media').waitFor();
  const { toppings } = (await app.state()).autorenewal;
  await app.dispatch('setAutorenewalToppings', { ...toppings, 203: { ...toppings[203], price: 20_000 } });
  await page.getByTestId('ToppingSocial Media').click();
  await page.getByTestId('RoduzToppingBtn203').click();
  await page.getByTestId('subscribe-button').click();
  await answerPopup(page, 'Harganya udah berubah', 'Oke');
  await expect(page.getByTestId('SubscribedItem')).toContainText('25.000');
  await page.getByTestId('subscribe-button').click();
  await app.expectPage('PAYMENTAUTORENEWAL');
});

test('a link names the item, but pays nothing by itself', async ({ app, page, backend }) => {
  Object.assign(danaOf(subscriber(backend)), { isLinked: true, isPreferred: true, balance: 150_000 });
  const follow = (planId: string) =>
    app.go('AUTORENEWALPACKAGES', { screen: 'AUTOREENEWALSELECTDATA', params: { planId } });
  await follow('9999');
  await answerPopup(page, 'udah gak ditawarkan', 'Oke');
  await follow('105');
  await page.getByTestId('ProductDetailPrimary').click();
  await app.expectPage('PAYMENTAUTORENEWAL');
  await expect(payButton(app)).toBeEnabled();

  await app.pressBack();
  await app.expectPage('AUTOREENEWALSELECTDATA');
  await expect(page.getByTestId('ProductSheet')).toHaveCount(0);

  const profiles = backend.requests('getProfile').length;
  await app.go('PAYMENTAUTORENEWAL', { isFromBinding: true });
  await expect(payButton(app)).toBeEnabled();
  expect(backend.requests('getProfile')).toHaveLength(profiles);
  expect(chargesOf(backend.world)).toEqual([]);
});

test('a list that does not load offers another try, and a failed renewal is explained', async ({
  app,
  page,
  backend,
}) => {
  backend.failOnce('getAutorenewalSubscriptions', { body: { status: 0 } });
  await app.go('AUTORENEWALSUBSCRIPTIONS');
  await tryAgain(page);
  await expect(page.getByTestId('popup')).toBeHidden();
  await expect(page.getByTestId('NoSubscription')).toBeVisible();
  await app.pressBack();

  await app.go('AUTORENEWALSUBSCRIPTIONS', { notifType: 'package_not_available', quota: '15+GB' });
  await expect(page.getByTestId('popup')).toContainText('Kuota langganan 15 GB kamu');
  await answerPopup(page, 'udah gak ada lagi', 'Buat Baru');
  await app.expectStack('DASHBOARD', 'AUTORENEWALSUBSCRIPTIONS', 'AUTORENEWALPACKAGES');
});

test('a cancellation that is answered late still reloads the list, and moves nobody', async ({
  app,
  page,
  backend,
}) => {
  const items = [{ plan_type: 'package', plan_id: '105', plan_name: '', plan_price: 0 }];
  subscribe(subscriber(backend), { id: 1, bssOrderId: 'BSS1', items }, 'pulsa');
  await app.go('AUTORENEWALSUBSCRIPTIONS');
  await page.getByTestId('SubscriptionBSS1').click();
  const release = backend.hold('postAutorenewalUnsubscribe');
  await page.getByTestId('Unsubscribe').click();
  await answerPopup(page, 'berhenti berlangganan', 'Iya');
  await app.pressBack();
  await app.expectPage('AUTORENEWALSUBSCRIPTIONS');
  release();
  await expect(page.getByTestId('NoSubscription')).toBeVisible();
  await app.expectStack('DASHBOARD', 'AUTORENEWALSUBSCRIPTIONS');
});

test('a subscription that comes without a date can be stopped', async ({ app, page, backend }) => {
  const items = [{ plan_type: 'package', plan_id: '105', plan_name: '', plan_price: 0 }];
  subscribe(subscriber(backend), { id: 1, bssOrderId: 'BSS1', items }, 'pulsa');
  backend.fail('getAutorenewalSubscriptions', { without: ['data.*.expiry_date'] });
  await app.go('AUTORENEWALSUBSCRIPTIONS');
  await page.getByTestId('SubscriptionBSS1').click();
  await expect(page.getByTestId('Unsubscribe')).toBeVisible();
});

test('a new subscription is not missing from an old list, and a stopped one leaves it', async ({
  app,
  page,
  backend,
}) => {
  const items = [{ plan_type: 'package', plan_id: '103', plan_name: '', plan_price: 0 }];
  subscribe(subscriber(backend), { id: 1, bssOrderId: 'BSS1', items }, 'pulsa');
  const cards = page.getByTestId(/^SubscriptionBSS/);
  await app.go('AUTORENEWALSUBSCRIPTIONS');
  await expect(cards).toHaveCount(1);
  await orderPackage({ app, page });
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  await page.getByTestId('PaymentSuccessRenew').waitFor();
  backend.failOnce('getAutorenewalSubscriptions', { httpStatus: 503 });
  await app.go('AUTORENEWALSUBSCRIPTIONS');
  await tryAgain(page);
  await expect(cards).toHaveCount(2);

  await page.getByTestId('SubscriptionBSS1').click();
  const release = backend.hold('postAutorenewalUnsubscribe');
  await page.getByTestId('Unsubscribe').click();
  await answerPopup(page, 'berhenti berlangganan', 'Iya');
  await expect.poll(() => backend.requests('postAutorenewalUnsubscribe')).toHaveLength(1);
  backend.fail('getAutorenewalSubscriptions', { httpStatus: 503 });
  release();
  await expect(page.getByText('berhasil di non-aktifkan')).toBeVisible();
  await expect(page.getByTestId('SubscriptionBSS1')).toHaveCount(0);
});
