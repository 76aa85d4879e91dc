import { flashSaleOf } from '../sandbox/features/catalogue/products';
import { lineOf } from '../sandbox/features/line/state';
import { demoAddress, demoCourier } from '../sandbox/features/orders/held';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { bankOf, chargesOf, waitingPayments } from '../sandbox/features/payments/bank';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { simRequestOf, Status } from '../sandbox/features/simRequest/state';
import { demoNumbers } from '../sandbox/demoAccounts';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts, loadCatalogue } from './support/catalogue';
import { lastCode, skipSeconds } from './support/codes';
import { chooseMethod, openPayment, payButton, payWith } from './support/methods';
import { createOrder, selectHeldOrder } from './support/orders';
import { inWalletApp, payAway } from './support/paying';
import { answerPopup, button } from './support/presses';
import { checkOut, packageCard } from './support/shop';
import { applyVoucher, closeList } from './support/vouchers';

const { monthly, weekly, topping, salePackage, saleTopping } = demoProducts;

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
  const { orderId } = await selectHeldOrder(app, backend, { state: 'pending', method: 'indomaret' });
  await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
  bankOf(backend.world).maintenance = ['indomaret'];
  await payWith(app, 'alfamart');
  await answerPopup(app.page, 'Indomaret lagi gangguan', 'Oke');
  bankOf(backend.world).maintenance = [];
  backend.failOnce('changePaymentMethod', { body: { status: 0 } });
  await payButton(app).click();
  await closePopup(app);
  expect(backend.requests('getPaymentUrl')).toEqual([]);

  await payButton(app).click();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(waitingPayments(backend.world).filter(({ channel }) => channel === 'alfamart')).toMatchObject([{ orderId }]);
  expect(backend.requests('changePaymentMethod')).toHaveLength(3);
});

test('somebody who goes back during the checks keeps the code that the order waits on', async ({ app, backend }) => {
  await selectHeldOrder(app, backend, { state: 'pending' });
  await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
  await chooseMethod(app, 'alfamart');
  const asked = (operation: 'getProfile' | 'getOrderDetail') => backend.requests(operation).length;
  const [profiles, details] = [asked('getProfile'), asked('getOrderDetail')];
  const release = backend.hold('getProfile');
  await payButton(app).click();
  await expect.poll(() => asked('getProfile')).toBeGreaterThan(profiles);
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  release();
  await expect.poll(() => asked('getOrderDetail')).toBeGreaterThan(details);
  await app.page.waitForTimeout(500);
  expect(backend.requests('changePaymentMethod')).toEqual([]);
});

test('goods are paid only once they are reserved', async ({ app, backend, page }) => {
  await openPayment(app, [demoProducts.tote]);
  backend.failOnce('postReserveStockNonTelco', { cutOff: 'before' });
  await payWith(app, 'vabca');
  await closePopup(app);
  backend.failOnce('postReserveStockNonTelco', { body: { status: 0 } });
  await payButton(app).click();
  await closePopup(app);
  await expect(button(page, 'Cek Item')).toBeVisible();
  await expect(payButton(app)).toBeDisabled();
  expect(backend.requests('getPaymentUrl')).toEqual([]);

  await payWith(app, 'pulsa');
  await expectCharged(app, backend, 'pulsa', 68_000);
});

test('an unlinked DANA and a sale that has ended start no payment', async ({ app, backend, page }) => {
  await openPayment(app, [salePackage]);
  await payWith(app, 'dana');
  await answerPopup(page, 'Hubungkan akun DANA', 'Batal');
  await skipSeconds(page, backend, 9 * 3600);
  await payWith(app, 'pulsa');
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARD');
  expect(backend.requests('getPaymentUrl')).toEqual([]);
});

test('after the end of its sale a failed order leads to another package', async ({ app, backend, page }) => {
  await selectHeldOrder(app, backend, { state: 'failed', method: 'ovo', products: [salePackage] });
  await app.go('PAYMENTCONFIRMATION');
  await button(page, 'Ganti Metode Pembayaran').click();
  await page.getByTestId('category_payment pulsa').waitFor();
  await skipSeconds(page, backend, 9 * 3600);
  await payWith(app, 'pulsa');
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await page.getByTestId('VodazoPackageBtn102').click();
  await page.getByTestId('CheckOutBtn').click();
  await payWith(app, 'pulsa');
  await expectCharged(app, backend, 'pulsa', 12_000);
});

test('while DANA keeps its balance to itself another method pays, and a look at the vouchers changes none', async ({
  app,
  backend,
  page,
}) => {
  Object.assign(danaOf(subscriber(backend)), { isLinked: true, isPreferred: true });
  const balance = async () => (await app.state()).ewallet.ewalletList.dana.balance;
  const release = backend.hold('leaPaymentDanaBalance');
  await openPayment(app);
  await expect(page.getByTestId('selected_payment_name DANA')).not.toContainText('Saldo');
  await chooseMethod(app, 'pulsa');
  release();
  await expect.poll(balance).toBe(150_000);

  danaOf(subscriber(backend)).balance = 140_000;
  await page.getByText('Pakai Voucher').click();
  await closeList(page);
  await expect.poll(balance).toBe(140_000);
  await payButton(app).click();
  await expectCharged(app, backend, 'pulsa', 25_000);
});

test('a linked DANA pays though the list of wallets was lost with the page', async ({ app, backend, page }) => {
  danaOf(subscriber(backend)).isLinked = true;
  const restore = backend.fail('leaPaymentList', { cutOff: 'before' });
  await openPayment(app);
  await payWith(app, 'dana');
  await answerPopup(page, 'belum bisa diproses', 'Oke');
  restore();
  await payButton(app).click();
  await inWalletApp(page, 'pay');
  await expectCharged(app, backend, 'dana', 25_000);
});

test('a wallet pays without its balance, but not while it asks for a new login', async ({ app, backend, page }) => {
  const dana = danaOf(subscriber(backend));
  const lapsedTokens = [(await app.state()).profile.bearerToken];
  Object.assign(dana, { isLinked: true, isPreferred: true, lapsedTokens });
  const chosen = page.getByTestId('selected_payment_name DANA');
  const reload = page.getByTestId('ReloadBalance');
  await openPayment(app);
  await chooseMethod(app, 'dana');
  await expect(chosen).toContainText('Perlu dihubungkan ulang');
  await expect(payButton(app)).toBeDisabled();
  await reload.click();
  await answerPopup(page, 'perlu dihubungkan ulang', 'Hubungkan Ulang');
  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO', 'AUTHMENU');

  dana.lapsedTokens = [];
  const answerAgain = backend.fail('leaPaymentDanaBalance', { body: { status: 0 } });
  await app.pressBack();
  await expect(payButton(app)).toBeEnabled();
  // Its tick is a glyph.
  await expect(chosen).toHaveText(/^DANA\W$/);
  await expect(reload).toBeVisible();
  answerAgain();
  await reload.click();
  await expect(chosen).toContainText('Rp 150.000');
  await expect(reload).toBeHidden();
});

test('a method that stands alone says that it is under maintenance, and cannot be chosen', async ({
  app,
  backend,
  page,
}) => {
  bankOf(backend.world).maintenance = ['pulsa'];
  await openPayment(app);
  const credit = page.getByTestId('payment_name Pulsa');
  await expect(credit).toContainText('Dalam Perbaikan');
  await expect(credit).toBeDisabled();
});

for (const isLoaded of [true, false]) {
  test(`credit pays though its balance ${isLoaded ? 'was not loaded before' : 'cannot be loaded'}`, async ({
    app,
    backend,
    page,
  }) => {
    await createOrder(app, [weekly]);
    await app.dispatch('setPlanRemaining', { credits: 0, listItem: [], totalQuota: null, detailQuota: null });
    if (!isLoaded) {
      backend.fail('getPlanRemaining', { body: { status: 0 } });
      backend.fail('getPaymentList', { without: ['data.0.payment.0.balance'] });
    }
    await app.go('PAYMENTVODAZO');
    await expect(page.getByTestId('category_payment pulsa')).toContainText(isLoaded ? 'Rp 100.000' : 'dipotong');
    await payWith(app, 'pulsa');
    await expectCharged(app, backend, 'pulsa', 25_000);
  });
}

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
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await payWith(app, 'pulsa');
  await button(page, 'Lanjut Bayar Paket').click();
  await answerPopup(page, 'Rp 9.000', 'Bayar');
  await expectCharged(app, backend, 'pulsa', 9_000);
});

test('what sells out while the code is typed is left out, and the rest is paid', async ({ app, backend, page }) => {
  subscriber(backend).otp_setting = 1;
  await openPayment(app, [salePackage, saleTopping]);
  await payWith(app, 'pulsa');
  const confirm = async () => {
    await app.expectPage('OTPPULSA');
    await page.getByTestId('CodeInput').fill(lastCode(backend));
    await button(page, 'Lanjut').click();
  };
  await app.expectPage('OTPPULSA');
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await confirm();
  await button(page, 'Lanjut Bayar Paket').click();
  await answerPopup(page, 'Rp 9.000', 'Bayar');
  await confirm();
  await expectCharged(app, backend, 'pulsa', 9_000);
});

// The app knows the sale from its start, other toppings only once the shop has been open.
for (const [way, rest, amount] of [
  ['here', saleTopping, 9_000],
  ['in the shop', topping, 10_000],
] as const) {
  test(`what has sold out leaves a pending order, whose rest is ordered ${way}`, async ({ app, backend, page }) => {
    await selectHeldOrder(app, backend, { state: 'pending', method: 'vabca', products: [salePackage, rest] });
    await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
    flashSaleOf(backend.world).stock[salePackage] = 0;
    await payWith(app, 'pulsa');
    await button(page, 'Lanjut Bayar Paket').click();
    if (way === 'here') await answerPopup(page, 'Rp 9.000', 'Bayar');
    else {
      await checkOut(page);
      await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
      await payWith(app, 'pulsa');
    }
    await expectCharged(app, backend, 'pulsa', amount);
  });
}

for (const channel of ['gopay', 'shopeepay', 'jenius', 'ovo'] as const) {
  test(`what has sold out is told by the page of ${channel} too, and left out`, async ({ app, backend, page }) => {
    await openPayment(app, [salePackage, topping]);
    flashSaleOf(backend.world).stock[salePackage] = 0;
    async function confirm() {
      if (channel === 'jenius') await page.getByTestId('JeniusCashtag').fill('sari');
      else if (channel === 'ovo') await page.getByTestId('OvoNumber').fill('085100000001');
      else return;
      await button(page, 'Kirim').click();
    }
    await payWith(app, channel);
    await confirm();
    await button(page, 'Lanjut Bayar Paket').click();
    await answerPopup(page, 'Rp 10.000', 'Bayar');
    await confirm();
    await payAway(backend);
    expect(chargesOf(backend.world)).toMatchObject([{ channel, amount: 10_000 }]);
  });
}

test('editing an order that is sold out altogether goes back and orders nothing', async ({ app, backend, page }) => {
  await openPayment(app, [salePackage]);
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await payWith(app, 'pulsa');
  await page.getByTestId('bundleFS').getByRole('button').first().click();
  await app.expectStack('DASHBOARD');
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test('who edits what has sold out and comes back pays for the rest', async ({ app, backend, page }) => {
  await openPayment(app, [salePackage, saleTopping]);
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await payWith(app, 'pulsa');
  await page.getByTestId('bundleFS').getByRole('button').first().click();
  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO', 'TOPUPPAGE');
  await app.pressBack();
  await expect(total(app)).toHaveText('Rp 9.000');
  await payWith(app, 'pulsa');
  await expectCharged(app, backend, 'pulsa', 9_000);
});

test('items are removed one by one, also with a voucher that has run out, and one whose removal fails stays', async ({
  app,
  backend,
  page,
}) => {
  async function remove(kind: string, key: string) {
    await page.getByTestId('FooterCart').click();
    await page.getByTestId('BasketToggle').click();
    await page.getByText('Ubah', { exact: true }).click();
    await page.getByTestId(`BasketLine-${kind}-${key}`).click();
  }
  await openPayment(app, [weekly, topping], { voucher: demoVouchers.fixed });
  backend.failOnce('createOrder', { httpStatus: 503 });
  await remove('package', weekly);
  await expect(page.getByTestId('BasketSheet')).toBeHidden();
  await closePopup(app);
  await chooseMethod(app, 'pulsa');

  Object.assign(findVoucher(backend.world, demoVouchers.fixed) ?? {}, { left: 0 });
  await remove('addon', topping);
  await answerPopup(page, 'tanpa potongan dari voucher', 'Oke');
  await expect(total(app)).toHaveText('Rp 25.000');
  await page.getByTestId(`BasketLine-package-${weekly}`).click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');

  // The order that is made there is changed there too, and keeps its voucher.
  await packageCard(page, monthly).click();
  await checkOut(page);
  await applyVoucher(page, demoVouchers.percent);
  await expect(total(app).filter({ visible: true })).toHaveText('Rp 49.500');
  await app.pressBack();
  await packageCard(page, weekly).click();
  await checkOut(page);
  await app.expectPage('PAYMENTVODAZO');
  await expect(total(app).filter({ visible: true })).toHaveText('Rp 72.000');
});

test('a method that was chosen for one order is not chosen for the next', async ({ app }) => {
  await openPayment(app);
  await chooseMethod(app, 'gopay');
  await expect(payButton(app)).toBeEnabled();
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  await openPayment(app, [topping]);
  await expect(total(app)).toHaveText('Rp 10.000');
  await expect(app.page.getByTestId('category_payment non-tunai')).toBeVisible();
  await expect(payButton(app)).toBeDisabled();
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
  const retry = page.getByTestId('PaymentMethods').getByRole('alert').getByRole('button');
  await expect(retry).toBeVisible();
  await expect(page.getByText('Pakai Voucher')).toBeHidden();
  await retry.click();
  await chooseMethod(app, 'gopay');
  await expect(payButton(app)).toBeEnabled();
});

test('each payment page says that its order has lapsed, and leads home', async ({ app, backend, page }) => {
  for (const [route, kind] of [
    ['PAYMENTVODAZO', 'renew'],
    ['PAYMENTREQSIM', 'simRequest'],
    ['PAYMENTREDEEM', 'redeem'],
    ['PAYMENTAUTORENEWAL', 'autorenewal'],
  ] as const) {
    const order = await selectHeldOrder(app, backend, { kind });
    order.expiresAt = 0;
    await app.go(route);
    await answerPopup(page, 'Pesanan kamu udah kedaluwarsa', 'Oke');
    await app.expectStack('DASHBOARD');
  }
});

for (const [route, kind, amount] of [
  ['PAYMENTREQSIM', 'simRequest', 'Rp 9.000'],
  ['PAYMENTREDEEM', 'redeem', 'Rp 25.000'],
] as const) {
  test(`${route} shows and pays its order, whatever voucher was left over`, async ({ app, backend, page }) => {
    const { orderId } = await selectHeldOrder(app, backend, { kind });
    await app.dispatch('setSelectedVoucherPaymentDraft', { voucher_code: demoVouchers.fixed });
    await app.go(route);
    await expect(total(app)).toHaveText(amount);
    await page.getByTestId('FooterCart').click();
    await page.getByTestId('BasketToggle').click();
    await expect(page.getByTestId('BasketSheet')).toContainText(amount);
    await expect(page.getByTestId('BasketSheet')).not.toContainText('Ubah');
    await page.getByTestId('BasketClose').click();
    await payWith(app, 'pulsa');
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: 'pulsa' }]);
  });
}

test('who cannot pay in another way either is led home, past the payment that has failed', async ({
  app,
  page,
  backend,
}) => {
  lineOf(subscriber(backend)).credit = 0;
  await loadCatalogue(app);
  await selectHeldOrder(app, backend, { state: 'failed', method: 'ovo', products: [weekly] });
  await app.go('PAYMENTCONFIRMATION');
  await button(page, 'Ganti Metode Pembayaran').click();
  await payWith(app, 'pulsa');
  await closePopup(app);
  await app.expectStack('DASHBOARD', 'PAYMENTCONFIRMATION', 'PAYMENTVODAZO');
  await app.pressBack();
  await app.expectStack('DASHBOARD');
});

test.describe('after a cancelled wallet', () => {
  test.beforeEach(({ page }) => page.clock.install());

  async function cancelGoPay(app: App) {
    const { page } = app;
    const failedView = page.getByTestId('PaymentFailed');
    await payWith(app, 'gopay');
    await inWalletApp(page, 'cancel');
    const hasFailed = () => page.clock.fastForward(2500).then(() => failedView.isVisible());
    await expect.poll(hasFailed, { intervals: [200], timeout: 15_000 }).toBe(true);
    await failedView.getByRole('button').last().click();
  }

  test('a change of method orders the same again', async ({ app, backend }) => {
    await loadCatalogue(app);
    const former = await selectHeldOrder(app, backend, { state: 'failed', method: 'ovo', products: [weekly, topping] });
    await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
    await cancelGoPay(app);
    await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
    await payWith(app, 'pulsa');
    await expectCharged(app, backend, 'pulsa', 35_000);
    expect(await shownOrder(app)).not.toBe(former.orderId);
  });

  test('a SIM request is made anew', async ({ app, backend }) => {
    const former = await selectHeldOrder(app, backend, { kind: 'simRequest' });
    simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
    const delivery = { address: demoAddress, logistic: demoCourier };
    await app.dispatch('orderDelivery', { price: demoCourier.deliveryCost, delivery });
    await app.go('PAYMENTREQSIM');
    await cancelGoPay(app);
    await app.expectStack('DASHBOARD', 'PAYMENTREQSIM');
    await payWith(app, 'pulsa');
    await expectCharged(app, backend, 'pulsa', 9_000);
    expect(await shownOrder(app)).not.toBe(former.orderId);
  });

  for (const kind of ['giftRequest', 'redeem'] as const) {
    test(`a ${kind} stays the order that it is`, async ({ app, backend, page }) => {
      const { orderId } = await selectHeldOrder(app, backend, { kind });
      if (kind === 'redeem') await app.go('PAYMENTREDEEM');
      else {
        await app.call('links.receive', `kelvo://deeplink?type=request_gift&request_id=${orderId}`);
        await button(page, 'Setujui').click();
      }
      await cancelGoPay(app);
      await payWith(app, 'gopay');
      await inWalletApp(page, 'pay');
      expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: 'gopay' }]);
    });
  }
});
