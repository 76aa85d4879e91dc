import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { bankOf, chargesOf } from '../sandbox/features/payments/bank';
import { demoVouchers, vouchersOf } from '../sandbox/features/orders/vouchers';
import { demoAddress } from '../sandbox/features/orders/held';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { demoProducts, demoVariants } from './support/catalogue';
import { lastCode, skipSeconds } from './support/codes';
import { pickArea } from './support/joining';
import { createOrder, fillCart, type Extras } from './support/orders';
import { inWalletApp } from './support/paying';
import { answerPopup, button } from './support/presses';
import { checkOut as submitBasket, packageCard } from './support/shop';
import { closeList } from './support/vouchers';

const { monthly, weekly, topping, credit, shirt, salePackage, soldOutSalePackage, saleTopping } = demoProducts;

const total = ({ page }: App) => page.getByTestId('CheckoutTotal');
const payButton = ({ page }: App) => page.getByTestId('BtnPayment');
const method = ({ page }: App) => page.getByTestId('CheckoutMethod');
const press = ({ page }: App, name: string) => page.getByTestId(name).click();
const charged = ({ world }: Backend) => chargesOf(world).map(({ amount }) => amount);
const accountOf = ({ accounts }: Backend) => accounts.get(demoNumbers.active);
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();

const goOn = ({ page }: App) =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: /Lanjut/ })
    .click();

async function checkOut(app: App, ids: string[], extras?: Extras, params?: object) {
  await app.signIn();
  await createOrder(app, ids, extras);
  await app.go('VODAZOCHECKOUT', params);
}

/** Until the last method has come, the button leads to the list of methods. */
async function pay(app: App) {
  await method(app).waitFor();
  await payButton(app).click();
}

async function payByCredit(app: App) {
  await pay(app);
  await answerPopup(app.page, 'Kamu yakin mau melakukan pembelian ini?', 'Iya');
}

async function payRest(app: App) {
  await expect(app.page.getByTestId('popup')).toContainText('Rp 9.000');
  await method(app).waitFor();
  await answerPopup(app.page, 'Rp 9.000', 'Bayar');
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
  await method(app).waitFor();
  // The method page has such a button too, switched off, until it has slid out.
  await payButton(app).and(page.locator(':enabled')).click();
  await expect.poll(async () => (await app.stack()).at(-1)).toMatch(/^PAYMENT(?!VODAZO)/);
});

test('goods are paid only with a courier that the order has', async ({ app, backend, page }) => {
  await app.signIn();
  await app.dispatch('setDeliveryNonTelco', demoAddress);
  await createOrder(app, [shirt], { noCourier: true });
  await app.go('VODAZOCHECKOUT', { isEdit: true });
  await expect(page.getByTestId(`BtnRemove-nontelco-${shirt}`)).toBeVisible();
  await expect(payButton(app)).toBeDisabled();

  async function chooseCourier() {
    for (const name of ['CourierRow', 'Courierjne-reg', 'ChooseCourier']) await press(app, name);
  }
  backend.failOnce('createOrder', { body: { status: 0 } });
  await chooseCourier();
  await closePopup(app);
  await expect(payButton(app)).toBeDisabled();
  await expect(page.getByTestId('AddressCard')).toContainText(demoAddress.address);
  await expect(page.getByTestId('AddressCard')).toContainText('Tebet, Tebet Timur, 12820');
  await expect(page.getByTestId('CheckoutMissing')).toContainText('Pilih kurir');
  expect((await app.state()).order.draft.price?.logistic).toBe(0);

  await chooseCourier();
  await expect(total(app)).toHaveText('Rp 108.000');
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([108_000]);
});

test('goods that cannot be sent yet say what is missing, and hold up nothing else', async ({ app, page }) => {
  await checkOut(app, [shirt, weekly], { noCourier: true });
  await expect(page.getByTestId('CheckoutMissing')).toContainText('Isi alamat');
  await expect(payButton(app)).toBeDisabled();
  await press(app, 'BtnLeaveOutGoods');
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(payButton(app)).toBeEnabled();
  await expect(page.getByTestId('CheckoutMissing')).toBeHidden();
});

test('goods that are sold out stop the payment, and leave with their shipping', async ({ app, page }) => {
  await checkOut(app, [shirt, weekly], { variant: demoVariants.soldOutShirt });
  await pay(app);
  await page.getByText('Cek Item').click();
  await expect(payButton(app)).toBeDisabled();
  await press(app, `BtnRemove-nontelco-${shirt}`);
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(payButton(app)).toBeEnabled();
  await expect(page.getByTestId('AddressCard')).toBeHidden();
});

test('sold-out goods that lost their courier leave no warning behind', async ({ app, page }) => {
  await checkOut(app, [shirt, weekly], { variant: demoVariants.soldOutShirt });
  await pay(app);
  await expect(page.getByText('Cek Item')).toBeVisible();
  for (const name of ['EditAddress', 'SaveAddress', 'BtnLeaveOutGoods']) await press(app, name);
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(page.getByText('Cek Item')).toBeHidden();
  await expect(payButton(app)).toBeEnabled();
});

test('a changed order goes on without a voucher that has run out, and says so', async ({ app, backend, page }) => {
  await checkOut(app, [monthly, topping], { voucher: demoVouchers.fixed }, { isVoucherParam: true, isEdit: true });
  await expect(total(app)).toHaveText('Rp 60.000');
  vouchersOf(backend.world)[0].left = 0;
  await press(app, `BtnRemove-addon-${topping}`);
  await press(app, 'BtnSaveOrder');
  await answerPopup(page, 'tanpa potongan dari voucher', 'Oke');
  await expect(total(app)).toHaveText('Rp 55.000');
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([55_000]);
});

test('an order keeps its voucher whichever page of the shop it is changed on', async ({ app, page }) => {
  await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout: 'new_checkout' } } });
  await createOrder(app, [monthly, topping], { voucher: demoVouchers.fixed });
  await app.go('VODAZOCHECKOUT', { isVoucherParam: true, isEdit: true });
  const shop = page.getByTestId('screen-VodazoTopping');
  const forward = () => page.getByTestId('CheckOutBtn').filter({ visible: true }).last().click();
  async function openAllToppings() {
    await press(app, 'BtnAdd-addon');
    await shop.getByText('Lihat Semua').click();
    await app.expectPage('PERSONALIZETOPPING');
  }

  await openAllToppings();
  await page.getByTestId('MyToppings').getByTestId('Toppingvideo').click();
  await press(app, 'RoduzToppingBtn205');
  await forward();
  await expect(total(app)).toHaveText('Rp 75.000');

  await openAllToppings();
  await page.getByTestId('FooterCart').filter({ visible: true }).last().click();
  await press(app, `CartRemove-addon-${topping}`);
  await press(app, 'CartSubmit');
  await expect(total(app)).toHaveText('Rp 65.000');

  await press(app, 'BtnAdd-addon');
  await shop.getByTestId('BannerFlash_id').click();
  await page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Bulanan' }).click();
  await forward();
  await expect(total(app)).toHaveText('Rp 110.000');
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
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
  await expect(total(app)).toHaveText('Rp 50.000');
  await expect(payButton(app)).toBeEnabled();

  await press(app, 'BtnSaveOrder');
  await press(app, `BtnRemove-package-${monthly}`);
  await answerPopup(page, 'Yakin mau hapus', 'Ya, Hapus');
  await app.expectStack('DASHBOARD');
  expect((await app.state()).order.cart.bundle).toBeNull();
});

test('a bank that has gone under maintenance makes room for another method', async ({ app, backend, page }) => {
  lineOf(accountOf(backend)).history[0].method = 'vabca';
  await checkOut(app, [weekly]);
  await expect(method(app)).toContainText('BCA');
  bankOf(backend.world).maintenance = ['vabca'];
  await payButton(app).click();
  await closePopup(app);
  await expect(method(app)).not.toContainText('BCA');
  await expect(payButton(app)).toBeEnabled();
});

test('a slow last method holds up nothing, and is shown only for the amount that it was asked for', async ({
  app,
  backend,
  page,
}) => {
  // A browser with a cache asks for one address after the other.
  await page.route('**', route => route.continue());
  const { history } = lineOf(accountOf(backend));
  history[0].method = 'vabca';
  const arriveLate = [backend.hold('getPaymentLast'), backend.hold('getPaymentLast')];
  await checkOut(app, [monthly, topping]);
  await expect(total(app)).toHaveText('Rp 65.000');
  expect((await app.state()).modal.isShow).toBe(false);
  await payButton(app).dblclick();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT', 'PAYMENTVODAZO');
  await app.pressBack();

  await expect.poll(() => backend.requests('getPaymentLast').length).toBe(2);
  history[0].method = 'pulsa';
  await press(app, 'BtnSaveOrder');
  await press(app, `BtnRemove-addon-${topping}`);
  await press(app, 'BtnSaveOrder');
  await expect(total(app)).toHaveText('Rp 55.000');
  await expect(method(app)).toContainText('Pulsa');
  for (const arrive of arriveLate) arrive();
  await page.waitForTimeout(500);
  await expect(method(app)).toContainText('Pulsa');
});

test('a removed voucher raises the total, here above the credit until that is topped up elsewhere', async ({
  app,
  backend,
  page,
}) => {
  lineOf(accountOf(backend)).credit = 52_000;
  await checkOut(app, [monthly], { voucher: demoVouchers.fixed }, { isVoucherParam: true });
  await expect(total(app)).toHaveText('Rp 50.000');
  await expect(payButton(app)).toBeEnabled();
  await page.getByTestId('BtnVoucher').getByText(demoVouchers.fixed).click();
  await closePopup(app);
  await expect(total(app)).toHaveText('Rp 55.000');
  await expect(page.getByTestId('VoucherTerms')).toBeHidden();
  await expect(payButton(app)).toBeDisabled();
  lineOf(accountOf(backend)).credit = 55_000;
  await app.leaveAndReturn();
  await expect(payButton(app)).toBeEnabled();
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
});

test('a re-bought order is paid by credit only after the one-time code', async ({ app, backend, page }) => {
  accountOf(backend).otp_setting = 1;
  await checkOut(app, [monthly, topping, weekly], {}, { transactionFrom: 'history', isEdit: true });
  await press(app, 'BtnAdd-package');
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT', 'TOPUPPAGE');
  await app.call('navigation.AppGoBack');
  await press(app, `BtnRemove-package-${weekly}`);
  await press(app, 'BtnSaveOrder');
  await expect(total(app)).toHaveText('Rp 65.000');
  await payByCredit(app);
  await app.expectPage('OTPPULSA');
  expect(charged(backend)).toEqual([]);
  await page.getByTestId('CodeInput').fill(lastCode(backend));
  await button(page, 'Lanjut').click();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([65_000]);
});

test('a linked DANA pays, but not while its address is missing', async ({ app, backend, page }) => {
  Object.assign(danaOf(accountOf(backend)), { isLinked: true, isPreferred: true });
  await checkOut(app, [monthly]);
  await expect(method(app)).toContainText('150.000');
  const wallets = (await app.state()).ewallet.ewalletList;
  await app.dispatch('setEwalletList', { dana: { ...wallets.dana, paymentUrl: '' } });
  await payByCredit(app);
  await expect
    .poll(async () => (await app.state()).popup)
    .toMatchObject({ isShow: true, title: 'popup.title.default' });
  await closePopup(app);

  await app.dispatch('setEwalletList', wallets);
  await payByCredit(app);
  await inWalletApp(page, 'pay');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([55_000]);
});

test('a DANA whose link has lapsed is linked anew, and then pays once', async ({ app, backend, page }) => {
  const { token } = await app.signIn();
  Object.assign(danaOf(accountOf(backend)), { isLinked: true, isPreferred: true, lapsedTokens: [token] });
  await createOrder(app, [monthly]);
  await app.go('VODAZOCHECKOUT');
  await payByCredit(app);
  await answerPopup(page, 'perlu dihubungkan ulang', 'Hubungkan Ulang');
  await page.getByTestId('btnlogingoogle').click();
  await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Sari' }).click();

  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
  await answerPopup(page, 'terhubung lagi', 'Oke');
  await payByCredit(app);
  await inWalletApp(page, 'pay');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([55_000]);
});

test('goods go to a new address only by a new courier; a failed reservation says so', async ({
  app,
  backend,
  page,
}) => {
  await checkOut(app, [shirt], { voucher: demoVouchers.fixed });
  await press(app, 'EditAddress');
  await pickArea(app, '10110');
  const loads = backend.requests('getOrderDetail').length;
  await app.pressBack();
  await expect.poll(() => backend.requests('getOrderDetail').length).toBeGreaterThan(loads);
  await expect(total(app)).toHaveText('Rp 103.000');
  await press(app, 'EditAddress');
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=topuppage');
  await app.expectPage('VODAZOPACKAGE');
  await app.pressBack();
  await page.getByTestId('InputReceipientName').fill('Raka Pratama');
  await press(app, 'SaveAddress');
  await expect(total(app)).toHaveText('Rp 94.000');
  await expect(page.getByTestId('AddressCard')).toContainText('Raka Pratama');
  await expect(payButton(app)).toBeDisabled();

  vouchersOf(backend.world)[0].left = 0;
  for (const name of ['CourierRow', 'Courierjne-reg', 'ChooseCourier']) await press(app, name);
  await answerPopup(page, 'tanpa potongan dari voucher', 'Oke');
  await expect(total(app)).toHaveText('Rp 108.000');
  expect((await app.state()).order.detail?.shipping_receiver_name).toBe('Raka Pratama');

  backend.failOnce('postReserveStockNonTelco', { httpStatus: 502, notJson: true });
  await pay(app);
  await expect
    .poll(async () => (await app.state()).popup)
    .toMatchObject({ isShow: true, title: 'popup.title.default' });
  await closePopup(app);
  await expect(payButton(app)).toBeEnabled();
});

test('a variant that was changed but not saved does not stay in the cart once the goods are paid', async ({
  app,
  page,
}) => {
  await checkOut(app, [shirt], {}, { isEdit: true });
  await press(app, `BtnVariant-${shirt}`);
  await page.getByTestId('VariantPicker').getByText('Hitam').click();
  await press(app, 'VariantConfirm');
  const row = page.getByTestId(`CheckoutItem-nontelco-${shirt}`);
  await expect(row).toContainText('Hitam');
  await app.go('FAQ');
  await app.pressBack();
  await expect(row).toContainText('Biru');
  await payByCredit(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  await expect.poll(async () => (await app.state()).order.cart.nontelco).toBeNull();
});

test('what was taken out of the order stays out when the user goes on to the shop, the vouchers or the address', async ({
  app,
  page,
}) => {
  await checkOut(app, [shirt, monthly, topping, weekly], {}, { isEdit: true });
  await expect(total(app)).toHaveText('Rp 198.000');
  await press(app, `BtnRemove-addon-${topping}`);
  await press(app, 'BtnAdd-package');
  await app.expectPage('VODAZOPACKAGE');
  await app.pressBack();
  await expect(total(app)).toHaveText('Rp 188.000');

  await press(app, `BtnRemove-package-${weekly}`);
  await press(app, 'BtnVoucher');
  await closeList(page);
  await expect(total(app)).toHaveText('Rp 163.000');

  await press(app, `BtnRemove-package-${monthly}`);
  await press(app, 'EditAddress');
  await app.expectPage('DELIVERYSIM');
  await app.pressBack();
  await expect(total(app)).toHaveText('Rp 108.000');
});

test('a change that was made, but whose order is lost, is told by the page alone', async ({ app, backend, page }) => {
  await checkOut(app, [monthly, topping], {}, { isEdit: true });
  await press(app, `BtnRemove-addon-${topping}`);
  const release = backend.hold('createOrder');
  const before = backend.requests('createOrder').length;
  await press(app, 'BtnAdd-package');
  await expect.poll(() => backend.requests('createOrder').length).toBeGreaterThan(before);
  const lift = backend.fail('getOrderDetail', { httpStatus: 502 });
  release();
  await expect(page.getByTestId('CheckoutFailure')).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  await app.expectPage('VODAZOCHECKOUT');
  lift();
  await press(app, 'BtnCheckoutFailure');
  await expect(total(app)).toHaveText('Rp 55.000');
});

test('a cart that was refused does not slip into the order underneath', async ({ app, backend }) => {
  await checkOut(app, [soldOutSalePackage, saleTopping]);
  await expect(payButton(app)).toBeEnabled();
  await fillCart(app, [soldOutSalePackage, saleTopping, weekly]);
  await app.go('VODAZOCART');
  backend.failOnce('createOrder', { httpStatus: 503 });
  await press(app, 'CartSubmit');
  await closePopup(app);
  await app.pressBack();

  await payByCredit(app);
  await goOn(app);
  await payRest(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([9_000]);
});

test('leaving while the sold-out items are taken out pays nothing', async ({ app, backend }) => {
  await checkOut(app, [soldOutSalePackage, saleTopping]);
  await payByCredit(app);
  const release = backend.hold('createOrder');
  await goOn(app);
  await expect.poll(() => backend.requests('createOrder').length).toBe(2);
  await app.pressBack();
  await app.expectStack('DASHBOARD');
  release();
  await expect.poll(async () => (await app.state()).payment.placed.length).toBe(2);
  await app.page.waitForTimeout(500);
  expect(charged(backend)).toEqual([]);
});

test('the sold-out sheet pays the new order, and nothing when that is refused', async ({ app, backend }) => {
  await checkOut(app, [soldOutSalePackage, saleTopping]);
  await payByCredit(app);
  backend.failOnce('createOrder', { body: { status: 0 } });
  await goOn(app);
  await closePopup(app);
  expect(backend.requests('getPaymentUrl')).toHaveLength(1);

  await payByCredit(app);
  await goOn(app);
  await payRest(app);
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(charged(backend)).toEqual([9_000]);
});

test('what is left of an order goes by another method only after a question', async ({ app, backend, page }) => {
  lineOf(accountOf(backend)).history[0].method = 'vabca';
  await checkOut(app, [soldOutSalePackage, saleTopping]);
  await expect(method(app)).toContainText('BCA');
  await pay(app);
  await goOn(app);
  await payRest(app);
  await answerPopup(page, 'Kamu yakin mau melakukan pembelian ini?', 'Iya');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 9_000, channel: 'pulsa' }]);
});

test('the sold-out sheet takes no money where it offers another quota', async ({ app, backend, page }) => {
  Object.assign(danaOf(accountOf(backend)), { isLinked: true, isPreferred: true });
  await checkOut(app, [soldOutSalePackage, credit]);
  await payByCredit(app);
  await button(page, 'Pilih Kuota Lain').click();
  await expect(total(app)).toHaveText('Rp 25.000');
  await expect(payButton(app)).toBeEnabled();
  await page.waitForTimeout(500);
  expect(backend.requests('leaPaymentPay')).toHaveLength(1);
});

test('adding to an order in one tap takes the place of the cart only once it is ordered', async ({ app, page }) => {
  await app.signIn();
  await fillCart(app, [monthly]);
  await app.dispatch('clearOrderDraft');
  await app.dispatch('orderPackageRenew', { data: { [weekly]: true }, price: 25_000 });
  await app.dispatch('placeOrder', 'direct');
  await app.go('VODAZOCHECKOUT');
  const cart = async () => (await app.state()).order.cart.bundle;
  async function openShop() {
    await press(app, 'BtnSaveOrder');
    await press(app, 'BtnAdd-package');
    await expect(page.getByTestId('FooterTotal').filter({ visible: true })).toHaveText('Rp 25.000');
  }
  await openShop();
  await app.pressBack();
  await expect(total(app)).toHaveText('Rp 25.000');
  expect(await cart()).toEqual({ [monthly]: true });

  await openShop();
  await app.call('navigation.AppRouteNavigate', 'DASHBOARD');
  expect(await cart()).toEqual({ [monthly]: true });

  await app.go('VODAZOCHECKOUT');
  await openShop();
  await packageCard(page, monthly).click();
  await submitBasket(page);
  await expect(total(app)).toHaveText('Rp 80.000');
  expect(await cart()).toEqual({ [weekly]: true, [monthly]: true });
});

test('a flash sale that ends during the checkout is not paid', async ({ app, backend, page }) => {
  await checkOut(app, [salePackage, topping]);
  await expect(page.getByTestId('CheckoutSaving')).toContainText('45.000');
  await skipSeconds(page, backend, 9 * 3600);
  await pay(app);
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
