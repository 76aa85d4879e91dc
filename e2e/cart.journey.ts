import { flashSaleOf } from '../sandbox/features/catalogue/flashSale';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { fillCart } from './support/orders';
import { answerPopup, button } from './support/presses';

const { monthly, weekly, salePackage, topping, credit, shirt } = demoProducts;

const total = ({ page }: App) => page.getByTestId('BasketTotal');
const remove = ({ page }: App, kind: string, key: string) => page.getByTestId(`CartRemove-${kind}-${key}`).click();
const press = ({ page }: App, name: string) => page.getByTestId(name).filter({ visible: true }).click();
const submit = ({ page }: App) => page.getByTestId('CartSubmit');

test('what is left in the cart is ordered once, and the payment page takes the place of the cart', async ({
  app,
  backend,
}) => {
  await app.signIn();
  await fillCart(app, [monthly, weekly, topping, credit]);
  await app.go('VODAZOFLASHSALE');
  await app.go('VODAZOCART', { isFromFlashSale: true });
  await expect(total(app)).toHaveText('Rp 115.000');
  await remove(app, 'package', weekly);
  await remove(app, 'addon', topping);
  await expect(total(app)).toHaveText('Rp 80.000');

  const release = backend.hold('createOrder');
  await submit(app).dblclick();
  await expect.poll(() => backend.requests('createOrder').length).toBe(1);
  release();

  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
  expect(backend.requests('createOrder').map(({ body }) => Number(body.payment_amount))).toEqual([80_000]);
});

for (const [reason, products, values] of [
  ['goods', [shirt], {}],
  ['the remote setting', [monthly], { vodazo_checkout: 'new_checkout' }],
] as const) {
  test(`a cart goes to the checkout for ${reason}`, async ({ app }) => {
    await app.signIn(undefined, { remoteConfig: { values } });
    await fillCart(app, [...products]);
    await app.go('VODAZOCART');
    await submit(app).click();
    await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
  });
}

for (const page of ['VODAZOCHECKOUT', 'PAYMENTVODAZO'] as const) {
  test(`whoever gives up a purchase in one tap keeps the cart (${page})`, async ({ app }) => {
    const vodazo_checkout = page === 'VODAZOCHECKOUT' ? 'new_checkout' : '';
    await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout } } });
    await fillCart(app, [monthly, topping]);
    await press(app, 'ZavezId');
    await press(app, 'VodazoRecommendationPackageBtn142');
    await app.expectPage(page);
    if (page === 'VODAZOCHECKOUT') {
      await button(app.page, 'Ubah').click();
      await press(app, 'BtnRemove-package-142');
      await answerPopup(app.page, 'Yakin mau hapus', 'Ya, Hapus');
    } else {
      await press(app, 'FooterCart');
      await press(app, 'BasketToggle');
      await app.page.getByText('Ubah', { exact: true }).click();
      await press(app, 'BasketLine-package-142');
    }
    await expect.poll(async () => (await app.stack()).at(-1)).not.toBe(page);
    await app.go('VODAZOCART');
    await expect(total(app)).toHaveText('Rp 65.000');
  });
}

test('a failed order leaves the cart as it was, and one that is answered after leaving opens nothing', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn();
  await fillCart(app, [monthly]);
  await app.go('VODAZOCART');
  backend.failOnce('createOrder', { httpStatus: 503 });
  await submit(app).click();
  await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button').first().click();
  await expect(total(app)).toHaveText('Rp 55.000');

  const release = backend.hold('createOrder');
  await submit(app).click();
  await expect.poll(() => backend.requests('createOrder').length).toBe(2);
  await app.pressBack();
  release();
  await expect.poll(async () => (await app.state()).payment.placed.at(-1)?.orderId).toBeTruthy();
  expect((await app.state()).order.orderIdSelected).toBeNull();
  await app.expectStack('DASHBOARD');
});

for (const [route, sum, forward] of [
  ['VODAZOCART', 'BasketTotal', 'CartSubmit'],
  ['VODAZOFLASHSALE', 'FooterTotal', 'CheckOutBtn'],
] as const) {
  test(`whoever orders once the sale is over reads that, and not of a lower price (${route})`, async ({
    app,
    backend,
    page,
  }) => {
    const basketTotal = page.getByTestId(sum).filter({ visible: true });
    await app.signIn();
    await fillCart(app, [weekly, salePackage]);
    await app.go(route);
    await expect(basketTotal).toHaveText('Rp 70.000');
    flashSaleOf(backend.world).closesAt = Date.now();
    await press(app, forward);
    await answerPopup(page, 'Promo Flash Sales udah selesai', 'Beli Kuota Lain');
    await expect(basketTotal).toHaveText('Rp 25.000');
    await press(app, forward);
    await app.expectStack('DASHBOARD', 'PAYMENTVODAZO');
  });
}

test('a sale whose order got no answer keeps its basket beneath another shop', async ({ app, backend, page }) => {
  await app.signIn();
  await app.go('VODAZOFLASHSALE');
  await page.getByTestId('KuotaFlash_id').first().click();
  backend.failOnce('createOrder', { cutOff: 'after' });
  await press(app, 'CheckOutBtn');
  await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button').first().click();
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=nontelcoshop');
  await app.expectStack('DASHBOARD', 'VODAZOFLASHSALE', 'NONTELCOSHOP');
  await app.pressBack();
  await expect(page.getByTestId('FooterTotal').filter({ visible: true })).toHaveText('Rp 45.000');
});

test('a shop that only the cart has opened keeps what is in it', async ({ app, page }) => {
  await app.signIn();
  await fillCart(app, [topping]);
  await app.go('VODAZOCART');
  await button(page, 'Tambah').click();
  await app.expectPage('VODAZOTOPPING');
  await expect(page.getByTestId('FooterTotal').filter({ visible: true })).toHaveText('Rp 10.000');
});

test('the cart leads back to the shop, and closes with its last line', async ({ app, page }) => {
  await app.signIn();
  await fillCart(app, [topping]);
  await app.go('TOPUPPAGE', { isFromNonTelco: true });
  await app.go('VODAZOCART');
  await button(page, 'Tambah').click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');
  await app.expectPage('VODAZOTOPPING');

  await app.go('VODAZOFLASHSALE');
  await app.go('VODAZOCART', { isEdit: true });
  await remove(app, 'addon', topping);
  await app.expectStack('DASHBOARD');
});
