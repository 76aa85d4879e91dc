import { demoNumbers } from '../sandbox/demoAccounts';
import { flashSaleOf } from '../sandbox/features/catalogue/flashSale';
import { holdOrder, type HeldOrder } from '../sandbox/features/orders/held';
import { ordersOf } from '../sandbox/features/orders/state';
import { demoVouchers, vouchersOf } from '../sandbox/features/orders/vouchers';
import { bankOf, chargesOf, pay, waitingPayments } from '../sandbox/features/payments/bank';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { submitIdentity } from './support/activation';
import { demoProducts, scheduleFlashSale } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { createOrder, selectHeldOrder } from './support/orders';
import { inGateway, inWalletApp, payAway, walletApp } from './support/paying';
import { answerPopup, button } from './support/presses';

const methods = ({ page }: App) => page.getByTestId('PaymentMethods');
const payButton = ({ page }: App) => page.getByTestId('CheckOutBtn');
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();
const orders = (backend: Backend) => ordersOf(backend.accounts.get(demoNumbers.registered));

async function openWith(app: App, backend: Backend, held: HeldOrder) {
  await app.signIn(demoNumbers.registered);
  const order = await selectHeldOrder(app, backend, { kind: 'join', ...held });
  await app.go('PAYMENTIJOIN', { isChangePaymentMethod: held.state !== undefined });
  return order;
}

async function payBy(app: App, method: string | RegExp) {
  await methods(app).getByText(method).first().click();
  await payButton(app).dblclick();
}

async function expectPaidOnce(app: App, backend: Backend, channel: string) {
  await expect.poll(async () => (await app.stack())[0]).toBe('PAYMENTCONFIRMATION');
  await payAway(backend);
  const charges = chargesOf(backend.world);
  expect(charges).toMatchObject([{ channel, orderId: (await app.state()).order.orderIdSelected }]);
  return charges[0];
}

for (const [by, name, channel] of [
  ['courier', 'BCA', 'vabca'],
  ['booth', 'Bayar di Lokasi', 'offline'],
  ['alfamart', 'Alfamart', 'alfamart'],
] as const) {
  test(`a SIM by ${by} is paid through ${channel}`, async ({ app, backend }) => {
    const { orderId } = await openWith(app, backend, { by });
    await expect(payButton(app)).toBeDisabled();
    await payBy(app, name);
    expect(await expectPaidOnce(app, backend, channel)).toMatchObject({ orderId });
    expect(backend.requests('getPaymentUrl')).toHaveLength(1);
  });
}

for (const [name, channel, confirm] of [
  ['GoPay', 'gopay', inWalletApp],
  ['Kartu Kredit/Debit', 'cc', inGateway],
] as const) {
  test(`a SIM is paid through ${channel}`, async ({ app, backend, page }) => {
    const { orderId } = await openWith(app, backend, {});
    await payBy(app, name);
    await confirm(page, 'pay');
    await app.expectStack('PAYMENTCONFIRMATION');
    expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel }]);
  });
}

test('once the first SIM is paid from another phone, nobody pays for a second one, but follows the first', async ({
  app,
  backend,
  page,
}) => {
  const paid = holdOrder(backend.world, { kind: 'join', state: 'pending', method: 'indomaret' });
  await openWith(app, backend, {});
  pay(backend.world);
  await payBy(app, 'GoPay');
  await expect(page.getByText(texts['popup.title.simPaid'].id)).toBeVisible();
  await closePopup(app);
  await app.expectStack('DASHBOARDIJOIN');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId: paid.orderId }]);
  expect(backend.requests('getPaymentUrl')).toEqual([]);

  await button(page, texts['button.trackSimCard'].id).click();
  await expect(page.getByTestId('Waybill')).toContainText(paid.shipping!.air_way_bills!);
  await app.pressBack();
  await app.go('IDENTITYREGISTRATION');
  await submitIdentity(page);
  await expect.poll(() => backend.requests('registrationSim')).toMatchObject([{ body: { order_id: paid.bssOrderId } }]);
});

test('a SIM request whose wallet has failed is paid as it is, not made into a join order', async ({ app, backend }) => {
  const held = { kind: 'simRequest', as: demoNumbers.registered, state: 'failed', method: 'gopay' } as const;
  const { orderId } = await openWith(app, backend, held);
  await payBy(app, 'GoPay');
  await inWalletApp(app.page, 'pay');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId }]);
  expect(backend.requests('createOrder')).toEqual([]);
});

test('a package that the user built is not swapped for another in a change of method', async ({ app, backend }) => {
  backend.failOnce('getAddonData', { body: { status: 0 } });
  await openWith(app, backend, { state: 'failed', method: 'gopay', products: [demoProducts.buildYourOwn] });
  await expect.poll(async () => (await app.state()).products.bundleData).toHaveProperty(demoProducts.buildYourOwn);
  await payBy(app, 'BCA');
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 51_000 });
});

test('a new order that does not load cannot be paid unseen', async ({ app, backend, page }) => {
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [demoProducts.monthly], { join: 'courier', voucher: demoVouchers.fixed });
  await app.go('PAYMENTIJOIN');
  await methods(app).getByText('BCA').click();
  await methods(app).getByText(demoVouchers.fixed).click();
  backend.fail('getOrderDetail', { body: { status: 0 } });
  await closePopup(app);
  await expect(page.getByTestId('FooterTotal')).toBeHidden();
  await expect(payButton(app)).toBeDisabled();
});

test('a waiting order changes its method, but not during maintenance or after a refusal', async ({
  app,
  backend,
  page,
}) => {
  const { orderId } = await openWith(app, backend, { state: 'pending', method: 'indomaret', by: 'indomaret' });
  bankOf(backend.world).maintenance = ['indomaret'];
  await payBy(app, 'Alfamart');
  await answerPopup(page, 'Indomaret lagi gangguan', 'Oke');
  bankOf(backend.world).maintenance = [];
  backend.failOnce('changePaymentMethod', { body: { status: 0 } });
  await payButton(app).click();
  await closePopup(app);
  expect(backend.requests('getPaymentUrl')).toEqual([]);

  await payButton(app).click();
  expect(await expectPaidOnce(app, backend, 'alfamart')).toMatchObject({ orderId });
});

test('a change of method that has come to nothing can be followed by another, also after a new start', async ({
  app,
  backend,
  page,
}) => {
  const changeAfterStart = async () => {
    await app.start();
    await button(page, 'Lanjut Bayar').click();
    await button(page, 'Ganti Metode Pembayaran').click();
  };
  await openWith(app, backend, { state: 'pending' });
  backend.failOnce('getPaymentUrl', { cutOff: 'before' });
  await payBy(app, 'Alfamart');
  await closePopup(app);

  await changeAfterStart();
  await button(page, 'Lanjutin').click();
  await payBy(app, 'GoPay');
  await walletApp(page).getByRole('button').first().waitFor();

  await changeAfterStart();
  await answerPopup(page, 'tagih dua kali', 'Ganti Metode Pembayaran');
  await payBy(app, 'BCA');
  await expectPaidOnce(app, backend, 'vabca');
});

for (const [by, operation] of [
  ['courier', 'createOrder'],
  ['booth', 'postCreateOrderPickup'],
  ['indomaret', 'postCreateOrderPickup'],
] as const) {
  test(`after a wallet's failure the order by ${by} is made anew, and only then paid`, async ({ app, backend }) => {
    const former = await openWith(app, backend, { state: 'failed', method: 'gopay', by });
    backend.failOnce(operation, { httpStatus: 500 });
    await payBy(app, 'BCA');
    await closePopup(app);
    expect(backend.requests(operation)).toHaveLength(1);
    expect(backend.requests('getPaymentUrl')).toEqual([]);

    await payButton(app).click();
    expect((await expectPaidOnce(app, backend, 'vabca')).orderId).not.toBe(former.orderId);
    const { record, deliveryCost } = orders(backend).find(({ state }) => state === 'paid') ?? {};
    expect([record?.shipping_type, deliveryCost]).toEqual([former.record.shipping_type, former.deliveryCost]);
  });
}

test('after a failed wallet the order is made anew, though the packages were lost with the page', async ({
  app,
  backend,
}) => {
  const restore = backend.fail('getPredefinedpackages', { cutOff: 'before' });
  const former = await openWith(app, backend, { state: 'failed', method: 'gopay' });
  await payBy(app, 'BCA');
  await closePopup(app);
  restore();
  await payButton(app).click();
  expect((await expectPaidOnce(app, backend, 'vabca')).orderId).not.toBe(former.orderId);
});

test('somebody who has given up DANA changes the method', async ({ app, backend, page }) => {
  await app.signIn(demoNumbers.registered);
  await selectHeldOrder(app, backend, { kind: 'join', state: 'pending', method: 'dana' });
  await app.go('PAYMENTCONFIRMATION');
  await page.getByRole('button', { name: 'Ganti Metode Pembayaran' }).click();
  await answerPopup(page, 'tagih dua kali', 'Ganti Metode Pembayaran');
  await payBy(app, 'BCA');
  await expectPaidOnce(app, backend, 'vabca');
});

test('a bank transfer is no longer asked for once the wallet before it has confirmed late', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn(demoNumbers.registered);
  const { orderId } = await selectHeldOrder(app, backend, { kind: 'join', state: 'pending', method: 'dana' });
  await app.go('PAYMENTIJOIN', { isChangePaymentMethod: true });
  await payBy(app, 'BCA');
  await answerPopup(page, 'Udah sempat bayar?', 'Oke');
  await payButton(app).click();
  const transfer = page.getByTestId('PaymentPendingVirtualAccount');
  await transfer.waitFor();
  pay(backend.world, waitingPayments(backend.world)[0]);
  await app.leaveAndReturn();
  await expect(transfer).toBeHidden();
  await expect(page.getByTestId('screen-PaymentConfirmation')).toContainText('Pembayaran Berhasil');
  expect(chargesOf(backend.world)).toMatchObject([{ orderId, channel: 'dana' }]);
});

test('after a failed wallet a SIM for pickup goes on without a voucher that has run out', async ({
  app,
  backend,
  page,
}) => {
  await openWith(app, backend, { state: 'failed', method: 'gopay', by: 'booth', voucher: demoVouchers.fixed });
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 20.000');
  vouchersOf(backend.world)[0].left = 0;
  await payBy(app, 'BCA');
  await answerPopup(page, 'Rp 25.000', 'Lanjut Tanpa Voucher');
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 25_000 });
  expect(backend.requests('postCreateOrderPickup')).toHaveLength(2);
});

test('removing the voucher brings the full price back', async ({ app, backend, page }) => {
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [demoProducts.monthly], { join: 'courier', voucher: demoVouchers.fixed });
  await app.go('PAYMENTIJOIN');
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 59.000');
  await methods(app).getByText(demoVouchers.fixed).click();
  await closePopup(app);
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 64.000');

  await payBy(app, 'BCA');
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 64_000 });
});

for (const [what, ordered, left] of [
  ['its topping goes', demoProducts.monthly, 64_000],
  ['another package takes the place of its own', demoProducts.salePackage, 34_000],
] as const) {
  test(`after a sale's end ${what}, and the rest is paid`, async ({ app, backend, page }) => {
    const { saleTopping, salePackage, weekly } = demoProducts;
    scheduleFlashSale(backend.world, { closesIn: 60_000 });
    await app.signIn(demoNumbers.registered);
    await createOrder(app, [ordered, saleTopping], { join: 'courier' });
    await app.go('PAYMENTIJOIN');
    await methods(app).getByText('BCA').first().click();
    await skipSeconds(page, backend, 61);
    await payButton(app).click();
    await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
    if (ordered === salePackage) {
      await page.getByTestId('ListDataid').click();
      await page.getByTestId(`RoduzPackageBtn${weekly}`).click();
    }
    await expect(page.getByTestId('FooterTotal')).toHaveText(`Rp ${left / 1000}.000`);
    await payButton(app).click();
    expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: left });
  });
}

test('a change of method that has made another order leads home, not back to the former one', async ({
  app,
  backend,
  page,
}) => {
  const { monthly, saleTopping } = demoProducts;
  scheduleFlashSale(backend.world, { closesIn: 60_000 });
  await app.signIn(demoNumbers.registered);
  await selectHeldOrder(app, backend, { kind: 'join', state: 'pending', products: [monthly, saleTopping] });
  await app.go('PAYMENTCONFIRMATION');
  await button(page, 'Ganti Metode Pembayaran').click();
  await button(page, 'Lanjutin').click();
  await methods(app).getByText('Alfamart').first().click();
  await skipSeconds(page, backend, 61);
  await payButton(app).click();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 64.000');
  await app.pressBack();
  await app.expectStack('DASHBOARDIJOIN');
});

test("after a sale's end its topping leaves the order of a package that the user has built, in a change of method", async ({
  app,
  backend,
  page,
}) => {
  const { buildYourOwn, saleTopping } = demoProducts;
  scheduleFlashSale(backend.world, { closesIn: 60_000 });
  await openWith(app, backend, { state: 'failed', method: 'gopay', products: [buildYourOwn, saleTopping] });
  await methods(app).getByText('BCA').first().click();
  await skipSeconds(page, backend, 61);
  const sendPrice = backend.hold('queryCustomPackage');
  const asked = backend.requests('queryCustomPackage').length;
  await payButton(app).click();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await expect.poll(() => backend.requests('queryCustomPackage').length).toBeGreaterThan(asked);
  // Whoever leaves now orders nothing.
  await app.pressBack();
  sendPrice();
  await app.go('PAYMENTIJOIN', { isChangePaymentMethod: true });
  await methods(app).getByText('BCA').first().click();
  expect(orders(backend)).toHaveLength(1);
  await payButton(app).click();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 51.000');
  await payButton(app).click();
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 51_000 });
});

test('a change of the order keeps its voucher, unless that has run out', async ({ app, backend, page }) => {
  const { monthly, topping } = demoProducts;
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [monthly], { join: 'courier', voucher: demoVouchers.fixed });
  await app.go('PAYMENTIJOIN');
  await page.getByTestId('FooterCart').click();
  await expect(page.getByTestId('BasketSheet')).toContainText(/Total Pembayaran\s*Rp\s59\.000/);
  await page.getByText('Tambah Item', { exact: true }).click();
  const addOns = page.getByTestId('screen-ChooseAddOn');
  await addOns.getByTestId(`RoduzToppingBtn${topping}`).click();
  await addOns.getByTestId('CheckOutBtn').click();
  await addOns.waitFor({ state: 'detached' });
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 69.000');

  vouchersOf(backend.world)[0].left = 0;
  await page.getByTestId('FooterCart').click();
  await page.getByText('Ubah', { exact: true }).click();
  await page.getByTestId(`BasketLine-addon-${topping}`).click();
  await page.getByText('Simpan', { exact: true }).click();
  await answerPopup(page, 'tanpa potongan dari voucher', 'Oke');
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 64.000');
});

test('an order goes on without a removed topping, a sold-out one and a voucher that ran out', async ({
  app,
  backend,
  page,
}) => {
  const { monthly, topping, saleTopping } = demoProducts;
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [monthly, topping, saleTopping], { join: 'booth', voucher: demoVouchers.fixed });
  await app.go('PAYMENTIJOIN');
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 69.000');
  await page.getByTestId('FooterCart').click();
  await page.getByText('Ubah', { exact: true }).click();
  await page.getByTestId(`BasketLine-addon-${topping}`).click();
  await page.getByText('Simpan', { exact: true }).click();
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 59.000');
  await page.getByTestId('BasketClose').click();

  flashSaleOf(backend.world).stock[saleTopping] = 0;
  await payBy(app, 'BCA');
  await page.getByText('Lanjut Bayar Paket').waitFor();
  await page.getByText('Lanjut Bayar Paket').click();
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 50.000');
  vouchersOf(backend.world)[0].left = 0;
  await answerPopup(page, 'Rp 50.000', 'Bayar');
  await answerPopup(page, 'Lanjut Tanpa Voucher', 'Lanjut Tanpa Voucher');
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 55_000 });
});

test('a topping from the sale is confirmed once, and leaves the order without a payment when it is sold out', async ({
  app,
  backend,
  page,
}) => {
  const { monthly, saleTopping } = demoProducts;
  await app.signIn(demoNumbers.registered);
  await createOrder(app, [monthly], { join: 'courier' });
  await app.go('PAYMENTIJOIN');
  const stack = await app.stack();
  await page.getByTestId('FooterCart').click();
  await page.getByText('Tambah Item', { exact: true }).click();
  await page.getByTestId('screen-ChooseAddOn').getByTestId('BannerFlash_id').click();
  await page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Game' }).click();
  const orders = backend.requests('createOrder').length;
  await page.getByTestId('CheckOutBtn').filter({ visible: true }).click();
  await app.expectStack(...stack);
  await expect
    .poll(async () => (await app.state()).order.detail?.items.map(({ plan_id }) => String(plan_id)))
    .toEqual([monthly, saleTopping]);
  expect(backend.requests('createOrder')).toHaveLength(orders + 1);

  flashSaleOf(backend.world).stock[saleTopping] = 0;
  await payBy(app, 'BCA');
  await page.getByTestId('SummaryEdit-title.addon').click();
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 64.000');
  await payButton(app).click();
  expect(await expectPaidOnce(app, backend, 'vabca')).toMatchObject({ amount: 64_000 });
});
