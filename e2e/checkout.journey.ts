import { chargesOf } from '../sandbox/features/payments/bank';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { demoAddress } from '../sandbox/features/orders/held';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts, demoVariants } from './support/catalogue';
import { answerPopup, skipSeconds } from './support/codes';
import { createOrder, fillCart, type Extras } from './support/orders';

const { monthly, weekly, topping, credit, shirt, salePackage, soldOutSalePackage, saleTopping } = demoProducts;

const total = ({ page }: App) => page.getByTestId('CheckoutTotal');
const payButton = ({ page }: App) => page.getByTestId('BtnPayment');
const press = ({ page }: App, name: string) => page.getByTestId(name).click();
const charged = ({ world }: Backend) => chargesOf(world).map(({ amount }) => amount);
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();

async function checkOut(app: App, ids: string[], extras?: Extras, params?: object) {
  await app.signIn();
  await createOrder(app, ids, extras);
  await app.go('VODAZOCHECKOUT', params);
}

async function payByCredit(app: App) {
  await payButton(app).click();
  await answerPopup(app.page, 'Kamu yakin mau melakukan pembelian ini?', 'Iya');
}

test('a cart of a package and a topping is paid once, after a confirmation', async ({ app, backend, page }) => {
  await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout: 'new_checkout' } } });
  await fillCart(app, [monthly, topping]);
  await app.go('VODAZOCART');
  await press(app, 'CartSubmit');
  await expect(total(app)).toHaveText('Rp 65.000');
  await expect(page.getByTestId('CheckoutKCoin')).toBeHidden();
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([65_000]);
});

test('credit is bought through another method, and the order is loaded again on the way back', async ({
  app,
  backend,
  page,
}) => {
  await checkOut(app, [credit]);
  await expect(page.getByTestId('CheckoutKCoin')).toContainText('+25');
  await press(app, 'BtnChange');
  await app.expectPage('PAYMENTVODAZO');
  const loads = backend.requests('getPaymentLast').length;
  await app.call('navigation.AppGoBack');
  await expect.poll(() => backend.requests('getPaymentLast').length).toBe(loads + 1);
  await payButton(app).click();
  await expect.poll(async () => (await app.stack()).at(-1)).toMatch(/^PAYMENT(?!VODAZO)/);
});

test('goods are paid only with a courier that the order has', async ({ app, backend, page }) => {
  await app.signIn();
  await app.dispatch('setDeliveryNonTelco', demoAddress);
  await createOrder(app, [shirt], { noCourier: true });
  await app.go('VODAZOCHECKOUT');
  await expect(payButton(app)).toBeDisabled();

  async function chooseCourier() {
    for (const name of ['CourierRow', 'Courierjne-reg', 'ChooseCourier']) await press(app, name);
  }
  backend.failOnce('createOrder', { body: { status: 0 } });
  await chooseCourier();
  await closePopup(app);
  await expect(payButton(app)).toBeDisabled();
  await expect(page.getByTestId('AddressCard')).toContainText(demoAddress.address);
  expect((await app.state()).order.draft.price?.logistic).toBe(0);

  await chooseCourier();
  await expect(total(app)).toHaveText('Rp 108.000');
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([108_000]);
});

test('goods that are sold out stop the payment, and leave with their shipping', async ({ app, page }) => {
  await checkOut(app, [shirt, weekly], { variant: demoVariants.soldOutShirt });
  await payButton(app).click();
  await page.getByText('Cek Item').click();
  await expect(payButton(app)).toBeDisabled();
  await press(app, `BtnRemove-nontelco-${shirt}`);
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(payButton(app)).toBeEnabled();
  await expect(page.getByTestId('AddressCard')).toBeHidden();
});

test('edits can be undone, hold the payment back, and outlast a refused save', async ({ app, backend, page }) => {
  await checkOut(app, [monthly, topping], { voucher: demoVouchers.fixed }, { isVoucherParam: true, isEdit: true });
  const removeTopping = () => press(app, `BtnRemove-addon-${topping}`);
  await removeTopping();
  await press(app, 'BtnUndo');
  await expect(payButton(app)).toBeEnabled();

  await removeTopping();
  const before = await app.state();
  backend.failOnce('createOrder', { body: { status: 0 } });
  await press(app, 'BtnSaveOrder');
  await closePopup(app);
  const after = await app.state();
  expect([after.order, after.voucher]).toEqual([before.order, before.voucher]);
  await expect(payButton(app)).toBeDisabled();
  await expect(page.getByTestId('BtnChange')).toBeDisabled();
  await expect(total(app)).toHaveText('Rp 60.000');

  await press(app, 'BtnSaveOrder');
  await expect(total(app)).toHaveText('Rp 55.000');
  await expect(payButton(app)).toBeEnabled();

  await press(app, 'BtnSaveOrder');
  await press(app, `BtnRemove-package-${monthly}`);
  await answerPopup(page, 'Yakin mau hapus', 'Ya, Hapus');
  await app.expectStack('DASHBOARD');
  expect((await app.state()).order.cart.bundle).toBeNull();
});

test('a removed voucher raises the total', async ({ app, page }) => {
  await checkOut(app, [monthly], { voucher: demoVouchers.fixed }, { isVoucherParam: true });
  await expect(total(app)).toHaveText('Rp 50.000');
  await expect(page.getByTestId('VoucherTerms')).toBeVisible();
  await page.getByTestId('BtnVoucher').getByText(demoVouchers.fixed).click();
  await closePopup(app);
  await expect(total(app)).toHaveText('Rp 55.000');
  await expect(page.getByTestId('VoucherTerms')).toBeHidden();
});

test('the sold-out sheet pays the new order, and nothing when that is refused', async ({ app, backend, page }) => {
  await checkOut(app, [soldOutSalePackage, saleTopping]);
  const goOn = () =>
    page
      .getByRole('dialog')
      .getByRole('button', { name: /Lanjut/ })
      .click();
  await payByCredit(app);
  backend.failOnce('createOrder', { body: { status: 0 } });
  await goOn();
  await closePopup(app);
  expect(backend.requests('getPaymentUrl')).toHaveLength(1);

  await payByCredit(app);
  await goOn();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([9_000]);
});

test('a flash sale that ends during the checkout is not paid', async ({ app, backend, page }) => {
  await checkOut(app, [salePackage, topping]);
  await expect(page.getByTestId('CheckoutSaving')).toContainText('45.000');
  await skipSeconds(page, backend, 9 * 3600);
  await payButton(app).click();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARD');
  expect((await app.state()).order.cart).toMatchObject({ bundleFS: null, addon: { [topping]: true } });
  expect(charged(backend)).toEqual([]);
});

test('an order that fails to load does not leave an earlier one to be paid', async ({ app, backend, page }) => {
  await checkOut(app, [monthly]);
  await expect(total(app)).toHaveText('Rp 55.000');
  await app.go('NONTELCOSHOP');
  await createOrder(app, [weekly]);
  backend.failOnce('getOrderDetail', { body: { status: 0 } });
  await app.go('VODAZOCHECKOUT');
  await expect(page.getByTestId('CheckoutFailure')).toBeVisible();
  await expect(payButton(app)).toBeHidden();
  await press(app, 'BtnCheckoutFailure');
  await expect(total(app)).toHaveText('Rp 25.000');
});

test('on iOS the list folds, and folding drops unsaved edits', async ({ app, page }) => {
  await app.signIn(undefined, { platform: 'ios' });
  await createOrder(app, [monthly, topping, credit]);
  await app.go('VODAZOCHECKOUT', { isEdit: true });
  const last = page.getByTestId('CheckoutItem-credit-25000');
  await press(app, 'BtnRemove-credit-25000');
  await expect(last).toHaveCount(0);
  await press(app, 'BtnExpand');
  await expect(last).toHaveCount(1);
  await expect(last).not.toBeInViewport();
  await press(app, 'BtnExpand');
  await expect(last).toBeInViewport();
});
