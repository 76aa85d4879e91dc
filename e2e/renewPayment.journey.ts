import { flashSaleOf } from '../sandbox/features/catalogue/products';
import { lineOf } from '../sandbox/features/line/state';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { chargesOf, waitingPayments } from '../sandbox/features/payments/bank';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { demoNumbers } from '../sandbox/demoAccounts';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { answerPopup, button } from './support/codes';
import { chooseMethod, openPayment, payButton, payWith } from './support/methods';
import { createOrder, selectHeldOrder } from './support/orders';
import { payAway } from './support/paying';

const { weekly, topping, salePackage, saleTopping } = demoProducts;

const total = ({ page }: App) => page.getByTestId('FooterTotal');
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();
const subscriber = (backend: Backend) => backend.accounts.get(demoNumbers.active);
const shownOrder = async (app: App) => (await app.state()).order.orderIdSelected;

async function expectCharged(app: App, backend: Backend, channel: string, amount: number) {
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toEqual([{ orderId: await shownOrder(app), channel, amount }]);
}

test.beforeEach(async ({ app, backend }) => {
  lineOf(subscriber(backend)).credit = 100_000;
  await app.signIn();
});

test('credit pays at once, and a double tap pays once', async ({ app, backend }) => {
  await openPayment(app);
  await expect(payButton(app)).toBeDisabled();
  await chooseMethod(app, 'pulsa');
  await payButton(app).dblclick();
  await expectCharged(app, backend, 'pulsa', 25_000);
});

for (const method of ['vabca', 'outlet'] as const) {
  test(`${method} leads to the result page, and is paid away from the phone`, async ({ app, backend }) => {
    const orderId = await openPayment(app);
    await payWith(app, method);
    await app.expectStack('PAYMENTCONFIRMATION');
    await payAway(backend);
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: method }]);
  });
}

test('a pending order moves to another method, unless the server refuses', async ({ app, backend }) => {
  const { orderId } = await selectHeldOrder(app, backend, { state: 'pending', method: 'vabca' });
  await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
  backend.failOnce('changePaymentMethod', { body: { status: 0 } });
  await payWith(app, 'alfamart');
  await closePopup(app);
  expect(backend.requests('getPaymentUrl')).toEqual([]);

  await payButton(app).click();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(waitingPayments(backend.world).filter(({ channel }) => channel === 'alfamart')).toMatchObject([{ orderId }]);
  expect(backend.requests('changePaymentMethod')).toHaveLength(2);
});

test('a removed voucher makes a new order at the full price', async ({ app, backend, page }) => {
  await openPayment(app, [weekly], { voucher: demoVouchers.fixed });
  await expect(total(app)).toHaveText('Rp 20.000');
  await page.getByTestId('BtnVoucher').getByText(demoVouchers.fixed).click();
  await answerPopup(page, 'Yakin gak jadi pakai voucher ini?', 'Yakin');
  await expect(total(app)).toHaveText('Rp 25.000');
  await payWith(app, 'pulsa');
  await expectCharged(app, backend, 'pulsa', 25_000);
});

test('a voucher below its minimum is dropped, and the order can be paid', async ({ app, backend, page }) => {
  await openPayment(app, [weekly], { voucher: demoVouchers.large });
  await expect(page.getByText('minimal Rp 100.000')).toBeVisible();
  await closePopup(app);
  await payWith(app, 'pulsa');
  await expectCharged(app, backend, 'pulsa', 25_000);
});

test('a voucher that has run out can be done without', async ({ app, backend, page }) => {
  await openPayment(app, [weekly], { voucher: demoVouchers.fixed });
  findVoucher(backend.world, demoVouchers.fixed)!.left = 0;
  await payWith(app, 'pulsa');
  await button(page, 'Lanjut Tanpa Voucher').click();
  await expectCharged(app, backend, 'pulsa', 25_000);
});

test('what is not sold out is paid with the chosen method, not the preferred wallet', async ({
  app,
  backend,
  page,
}) => {
  Object.assign(danaOf(subscriber(backend)), { isLinked: true, isPreferred: true, balance: 500_000 });
  await openPayment(app, [salePackage, saleTopping]);
  flashSaleOf(backend.world).stock[saleTopping] = 0;
  await payWith(app, 'pulsa');
  await page.getByRole('dialog').getByRole('button').last().click();
  await expectCharged(app, backend, 'pulsa', 45_000);
});

test('editing an order that is sold out altogether goes back and orders nothing', async ({ app, backend, page }) => {
  await openPayment(app, [salePackage]);
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await payWith(app, 'pulsa');
  await page.getByTestId('bundleFS').getByRole('button').first().click();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test('items are removed one by one, and one whose removal fails stays', async ({ app, backend, page }) => {
  async function remove(kind: string, key: string) {
    await page.getByTestId('FooterCart').click();
    await page.getByTestId('BasketToggle').click();
    await page.getByText('Ubah', { exact: true }).click();
    await page.getByTestId(`BasketLine-${kind}-${key}`).click();
  }
  await openPayment(app, [weekly, topping]);
  backend.failOnce('createOrder', { httpStatus: 503 });
  await remove('package', weekly);
  await expect(page.getByTestId('BasketSheet')).toBeHidden();
  await closePopup(app);
  await chooseMethod(app, 'pulsa');

  await remove('addon', topping);
  await expect(total(app)).toHaveText('Rp 25.000');
  await page.getByTestId(`BasketLine-package-${weekly}`).click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');
});

test('money is taken once when the answer is lost and the check fails too', async ({ app, backend, page }) => {
  await openPayment(app);
  let release = () => {};
  backend.failOnce('getPaymentUrl', { cutOff: 'after', delay: new Promise<void>(resolve => (release = resolve)) });
  await payWith(app, 'pulsa');
  await expect.poll(() => backend.requests('getPaymentUrl').length).toBe(1);
  const lift = backend.fail('getOrderDetail', { httpStatus: 503 });
  release();
  await expect(page.getByText('Pembayaranmu belum bisa kami cek')).toBeVisible();
  await closePopup(app);

  lift();
  await payButton(app).click();
  await expectCharged(app, backend, 'pulsa', 25_000);
  expect(backend.requests('getPaymentUrl')).toHaveLength(1);
});

test('a load that failed can be tried again', async ({ app, backend, page }) => {
  await createOrder(app, [weekly]);
  backend.failOnce('getOrderDetail', { body: { status: 0 } });
  await app.go('PAYMENTVODAZO');
  await page.getByTestId('PaymentMethods').getByRole('alert').getByRole('button').click();
  await chooseMethod(app, 'gopay');
  await expect(payButton(app)).toBeEnabled();
});

for (const [route, kind] of [
  ['PAYMENTREQSIM', 'simRequest'],
  ['PAYMENTREDEEM', 'redeem'],
] as const) {
  test(`${route} pays its order`, async ({ app, backend }) => {
    const { orderId } = await selectHeldOrder(app, backend, { kind });
    await app.dispatch('getPlanRemaining');
    await app.go(route);
    await payWith(app, 'pulsa');
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: 'pulsa' }]);
  });
}
