import { stockOf } from '../sandbox/features/catalogue/products';
import { demoAddress, holdOrder } from '../sandbox/features/orders/held';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoProducts, demoVariants } from './support/catalogue';
import { tryAgain } from './support/loads';
import { openPayment, payButton } from './support/methods';
import { createOrder, fillCart } from './support/orders';
import { answerPopup } from './support/presses';
import { packageCard } from './support/shop';

const { monthly, shirt, tote, weekly } = demoProducts;

async function press({ page }: App, ...names: string[]) {
  for (const name of names) await page.getByTestId(name).filter({ visible: true }).click();
}
const picker = ({ page }: App) => page.getByTestId('VariantPicker');
const chip = (app: App, name: string) => picker(app).getByRole('checkbox', { name, exact: true });
const goodsInCart = async (app: App) => Object.keys((await app.state()).order.cart.nontelco ?? {});

test('a shirt is chosen by colour and size, sent to a new address and paid', async ({ app, backend, page }) => {
  await app.signIn();
  await app.go('NONTELCOSHOP');
  await press(app, `NonTelcoCard${shirt}`, 'ProductDetailPrimary');
  await expect(page.getByTestId('VariantStock')).toHaveText('Stok: 29');
  await chip(app, 'Biru').click();
  await expect(chip(app, 'XL')).toBeDisabled();
  await expect(page.getByTestId('VariantConfirm')).toBeDisabled();
  await chip(app, 'Hitam').click();
  await chip(app, 'XL').click();
  await expect(chip(app, 'Biru')).toBeDisabled();
  await expect(page.getByTestId('VariantStock')).toHaveText('Stok: 3');
  await page.getByTestId('VariantConfirm').dblclick();
  await app.expectStack('DASHBOARD', 'NONTELCOSHOP', 'VODAZOCHECKOUT');
  expect(backend.requests('createOrder')).toHaveLength(1);

  await press(app, 'AddAddress');
  await page.getByTestId('InputAddress').fill('Jl. Tebet Timur Dalam No. 5');
  await page.getByTestId('InputReceipientName').fill('Ayu Lestari');
  await page.getByTestId('InputReceipientPhone').fill('081234567801');
  await press(app, 'InputKelurahan');
  await page.getByTestId('SearchArea').fill('10110');
  await page.keyboard.press('Enter');
  await press(app, 'ZipCode10110', 'PinLocation');
  await expect(page.getByTestId('PinnedAddress')).toContainText('Gambir');
  await press(app, 'PinnedAddress', 'SaveAddress', 'CourierRow', 'Courierjne-reg', 'ChooseCourier');
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 108.000');
  await page.getByTestId('CheckoutMethod').waitFor();
  await press(app, 'BtnPayment');
  await answerPopup(page, 'Kamu yakin', 'Iya');

  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 108_000 }]);
  await expect(page.getByText('lagi kami kemas')).toBeVisible();
  expect(backend.requests('postReserveStockNonTelco')).toHaveLength(1);
  expect(stockOf(backend.world, { plan_type: 'package', plan_id: shirt, variant_id: '5106' })).toBe(2);
});

test('the one line of goods gives way only when the next is written', async ({ app, page }) => {
  await app.signIn();
  await app.go('NONTELCOSHOP');
  await press(app, `NonTelcoAdd${tote}`);
  await expect(page.getByTestId(`NonTelcoAdd${shirt}`)).toBeHidden();

  await press(app, `NonTelcoCard${shirt}`, 'ProductDetailPrimary');
  for (const name of ['Biru', 'M']) await chip(app, name).click();
  await press(app, 'VariantConfirm');
  await answerPopup(page, 'mengganti item', texts['nontelco.popup.confirmation.buttonPrimary'].id);
  await expect(chip(app, 'M')).toBeChecked();
  expect(await goodsInCart(app)).toEqual([tote]);

  await press(app, 'VariantConfirm');
  await answerPopup(page, 'mengganti item', 'Oke, Ganti');
  await app.expectPage('VODAZOCHECKOUT');
  const { nontelco, price } = (await app.state()).order.cart;
  expect(Object.values(nontelco ?? {})).toMatchObject([{ selected: { variant_id: demoVariants.shirt } }]);
  expect(price?.nontelco).toBe(99_000);
});

test('a package that was ordered and given up is not bought along with what is chosen next', async ({ app, page }) => {
  const openSale = () => app.call('links.receive', 'kelvo://deeplink?type=navigate&page=vodazoflashsale');
  const total = page.getByTestId('FooterTotal').filter({ visible: true });
  await app.signIn();
  await app.go('TOPUPPAGE');
  await packageCard(page, weekly).click();
  await press(app, 'CheckOutBtn');
  await payButton(app).waitFor();
  await app.pressBack();
  // The shop beneath still shows its basket.
  await openSale();
  await expect(total).toHaveText('Rp 25.000');
  await app.pressBack();
  await expect(total).toHaveText('Rp 25.000');

  await app.pressBack();
  await app.expectStack('DASHBOARD');
  await openSale();
  await page.getByTestId('KuotaFlash_id').first().click();
  await expect(total).toHaveText('Rp 45.000');
  await app.pressBack();

  await openPayment(app, [monthly]);
  await payButton(app).waitFor();
  // As after a wallet's failed payment. Home starts anew, and forgets the order.
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'DASHBOARD' }] });
  await app.expectStack('DASHBOARD');
  await press(app, 'ZavezId', 'VodazoRecommendationPackageBtn142');
  await payButton(app).waitFor();
  await app.pressBack();
  await app.go('NONTELCOSHOP', { planId: tote });
  await press(app, 'ProductDetailPrimary');
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 59.000');
});

test('a look at a waiting order takes only its own goods out of the cart', async ({ app, backend, page }) => {
  const orders = [weekly, shirt].map(id => holdOrder(backend.world, { state: 'pending', products: [id] }));
  await app.signIn();
  await fillCart(app, [shirt], { noCourier: true });
  for (const [at, left] of [[shirt], []].entries()) {
    await app.go('NOTIFICATION', { screen: 'NOTIFICATIONTRANSACTION' });
    await press(app, `InboxOrder-${orders[at].orderId}`);
    await page.getByTestId('AccountNumber').waitFor();
    await app.pressBack();
    await app.expectStack('DASHBOARD');
    await expect.poll(() => goodsInCart(app)).toEqual(left);
  }
});

test('a link waits for the first list, and orders once', async ({ app, backend, page }) => {
  await app.signIn();
  const release = backend.hold('getListNonTelco');
  await app.go('NONTELCOSHOP', { slugType: 'products?checkout=', slugValue: 'tas-kanvas' });
  await expect(page.getByTestId('NonTelcoLoading')).toBeVisible();
  release();
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 59.000');

  await app.dispatch('setOrder', { voucher: { data: { voucher_code: demoVouchers.fixed } } });
  await app.call('navigation.AppGoBack');
  await press(app, 'NonTelcoCategory1');
  await expect(page.getByTestId(`NonTelcoCard${tote}`)).toBeHidden();
  await expect(page.getByTestId(`NonTelcoCard${shirt}`)).toBeVisible();
  await press(app, 'NonTelcoCategory1');
  await expect(page.getByTestId(`NonTelcoCard${tote}`)).toBeVisible();
  expect(await goodsInCart(app)).toEqual([tote]);
  expect(backend.requests('createOrder')).toHaveLength(1);

  await press(app, 'CheckOutBtn');
  await answerPopup(page, texts['popup.title.voucherTakenOff'].id, texts['button.ok'].id);
});

for (const isOverCheckout of [false, true]) {
  const shop = isOverCheckout ? 'that a link has opened over a checkout' : 'opened at home';
  test(`goods ordered again from a shop ${shop} go to the last address, by its courier`, async ({ app, page }) => {
    await app.signIn();
    if (isOverCheckout) {
      await createOrder(app, [tote]);
      await app.go('VODAZOCHECKOUT');
      await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 68.000');
      await app.call('links.receive', 'https://kelvo.example/deeplink/products');
    } else {
      await fillCart(app, [tote], { noCourier: true });
      await app.dispatch('setDeliveryNonTelco', demoAddress);
      await app.go('NONTELCOSHOP');
    }
    await press(app, 'CheckOutBtn', 'EditAddress');
    await page.getByTestId('InputReceipientName').fill('Raka Pratama');
    await press(app, 'SaveAddress');
    await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 59.000');
    await press(app, 'CourierRow', 'Courierjne-reg', 'ChooseCourier');
    await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 68.000');

    await app.pressBack();
    await app.expectStack('DASHBOARD', 'NONTELCOSHOP');
    await press(app, 'CheckOutBtn');
    await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 68.000');
    await expect(page.getByTestId('AddressCard')).toContainText('Raka Pratama');

    // Whoever goes on to something else has given them up.
    await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=vodazoflashsale');
    await page.getByTestId('KuotaFlash_id').first().click();
    await press(app, 'CheckOutBtn');
    await expect(page.getByTestId('CheckoutMissing')).toContainText('Pilih kurir');
  });
}

test('goods that were added above a payment page are not paid there without a courier', async ({ app, page }) => {
  await app.signIn();
  await createOrder(app, [weekly]);
  await app.go('PAYMENTVODAZO');
  await payButton(app).waitFor();
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=nontelcoshop');
  await press(app, `NonTelcoAdd${tote}`, 'CheckOutBtn');
  await app.expectStack('DASHBOARD', 'PAYMENTVODAZO', 'NONTELCOSHOP', 'VODAZOCHECKOUT');
  await app.pressBack();
  await app.pressBack();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
  await expect(page.getByTestId('CheckoutMissing')).toBeVisible();
});

test('the courier stays when a package is added to the goods', async ({ app, page }) => {
  await app.signIn();
  await fillCart(app, [tote], { noCourier: true });
  await app.dispatch('setDeliveryNonTelco', demoAddress);
  await app.go('NONTELCOSHOP');
  await press(app, 'CheckOutBtn', 'CourierRow', 'Courierjne-reg', 'ChooseCourier');
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 68.000');
  await app.pressBack();
  await page.getByText('Total Harga').first().click();
  await page.getByText('Tambah Item').filter({ visible: true }).last().click();
  await packageCard(page, weekly).click();
  await press(app, 'CheckOutBtn');
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 93.000');
});

test('a failed list can be asked for again, and its link is not lost', async ({ app, backend, page }) => {
  await app.signIn();
  backend.failOnce('getListNonTelco', { body: { status: 0 } });
  await app.go('NONTELCOSHOP', { slugType: 'products?cart=', slugValue: 'tas-kanvas' });
  await tryAgain(page);
  await expect.poll(() => goodsInCart(app)).toEqual([tote]);

  backend.failOnce('getListNonTelco', { body: { status: 0 } });
  await press(app, 'NonTelcoCategory1');
  await tryAgain(page);
  await expect(page.getByTestId(`NonTelcoCard${shirt}`)).toBeVisible();
  await expect(page.getByTestId(`NonTelcoCard${tote}`)).toBeHidden();
});

test('goods of a link are bought although the list was lost, unless they are no longer sold', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  backend.failOnce('getListNonTelco', { cutOff: 'before' });
  await app.go('NONTELCOSHOP', { slugType: 'products?detail=', slugValue: 'tas-kanvas' });
  await press(app, 'ProductDetailPrimary');
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 59.000');

  await app.pressBack();
  await app.go('NONTELCOSHOP', { slugType: 'products?checkout=', slugValue: 'payung' });
  await answerPopup(page, texts['nontelco.gone.title'].id, texts['button.okay'].id);
});

test('a late link leaves the goods alone that the user has opened meanwhile', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('NONTELCOSHOP');
  await page.getByTestId(`NonTelcoCard${shirt}`).waitFor();
  await app.pressBack();
  const release = backend.hold('getListNonTelco');
  await app.go('NONTELCOSHOP', { slugType: 'products?checkout=', slugValue: 'tas-kanvas' });
  await press(app, `NonTelcoCard${shirt}`);
  release();
  await page.waitForTimeout(500);
  await expect(page.getByTestId(`NonTelcoPakcage${shirt}`)).toBeVisible();
  await app.expectStack('DASHBOARD', 'NONTELCOSHOP');
  expect(await goodsInCart(app)).toEqual([]);
});

test("the checkout's picker keeps its choice through the zoom, and changes the order", async ({
  app,
  backend,
  page,
}) => {
  await app.signIn();
  await createOrder(app, [shirt]);
  await app.go('VODAZOCHECKOUT', { isEdit: true });
  await press(app, `BtnVariant-${shirt}`);
  await expect(page.getByTestId('VariantConfirm')).toBeDisabled();
  for (const name of ['Hitam', 'XL']) await chip(app, name).click();
  await press(app, 'VariantZoom');
  await expect(page.getByTestId('preview-counter')).toContainText('1/');
  await app.pressBack();
  await press(app, 'VariantConfirm', 'BtnSaveOrder');
  await expect
    .poll(async () => (await app.state()).order.detail)
    .toMatchObject({ items: [{ merchandise: { variant_id: '5106' } }] });
  expect(backend.requests('createOrder')).toHaveLength(2);
});

for (const params of [{ planId: shirt }, { slugType: 'products?detail=', slugValue: 'kaos-kelvo' }]) {
  test(`${Object.keys(params)[0]} opens the item's sheet`, async ({ app, page, backend }) => {
    await app.signIn();
    // The item's own page comes without the list.
    if (params.slugType) backend.hold('getListNonTelco');
    await app.go('NONTELCOSHOP', params);
    await expect(page.getByTestId(`NonTelcoPakcage${shirt}`)).toBeVisible();
  });
}

test('sold-out goods start no purchase, and withdrawn goods leave cart and draft', async ({ app, backend, page }) => {
  await app.signIn();
  await fillCart(app, [weekly, tote]);
  await app.dispatch('submitCartToDraft');
  await app.go('NONTELCOSHOP', { slugType: 'products?checkout=', slugValue: 'headphone-nirkabel' });
  await answerPopup(page, texts['nontelco.soldOut.linkTitle'].id, texts['button.okay'].id);
  await press(app, 'NonTelcoCategory2');
  await expect(page.getByTestId(`NonTelcoCard${tote}`)).toBeVisible();
  expect(await goodsInCart(app)).toEqual([tote]);

  backend.failOnce('getListNonTelco', { body: { status: 1, data: { list: [], category: [] } } });
  await press(app, 'NonTelcoCategory2');
  await expect(page.getByTestId('popup')).toContainText(texts['nontelco.gone.fromCart'].id);
  const { cart, draft } = (await app.state()).order;
  for (const { nontelco, price } of [cart, draft]) {
    expect([nontelco, price?.nontelco, price?.bundle]).toEqual([{}, 0, 25_000]);
  }
  expect(backend.requests('createOrder')).toHaveLength(0);
});
