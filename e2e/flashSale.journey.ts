import { flashSaleOf } from '../sandbox/features/catalogue/products';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import { expect, test, type App } from './support';
import { demoProducts, loadCatalogue, scheduleFlashSale } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { chooseMethod, payButton, payWith } from './support/methods';
import { fillCart, selectHeldOrder } from './support/orders';
import { inGateway } from './support/paying';
import { answerPopup, button } from './support/presses';
import { pullToRefresh } from './support/scrolling';
import { basketTotal, packageCard } from './support/shop';
import { applyVoucher } from './support/vouchers';

const { salePackage, saleTopping, weekly } = demoProducts;
const HOUR = 3_600_000;

const card = ({ page }: App, name: string) => page.getByTestId('KuotaFlash_id').filter({ hasText: name });
const forward = ({ page }: App) => page.getByTestId('CheckOutBtn').filter({ visible: true });

async function remind({ page }: App) {
  await page.getByText('Ingatkan saya').first().click();
  await expect(page.getByTestId('popup')).toContainText('Flash Sale udah dibuat');
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(page.getByTestId('popup')).toBeHidden();
}

test('a reminder makes one calendar event, and after the opening an item is paid', async ({ app, backend, page }) => {
  scheduleFlashSale(backend.world, { opensIn: HOUR });
  await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout: 'new_checkout' } } });
  await loadCatalogue(app);
  await app.go('VODAZOFLASHSALE');
  backend.failOnce('getReminderFlashSale', { body: { status: 0 } });
  await remind(app);
  await remind(app);
  await expect(page.getByText('Pengingat Aktif')).toHaveCount(4);
  const events = await app.call<{ startDate: string }[]>('calendar.events');
  expect(events).toHaveLength(1);
  expect(Math.abs(Date.parse(events[0].startDate) - flashSaleOf(backend.world).opensAt)).toBeLessThan(1000);

  const asked = backend.requests('getCampaignFlashSale').length;
  scheduleFlashSale(backend.world, { opensIn: -1000 });
  const release = backend.hold('getCampaignFlashSale');
  await skipSeconds(page, backend, 3600);
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getCampaignFlashSale').length).toBe(asked + 1);
  await card(app, 'Kilat Bulanan').click();
  await expect(forward(app)).toBeVisible();
  release();
  await expect(page.getByTestId('KuotaFlash_id').last()).toContainText('Stok Habis');
  for (const name of ['Kilat Game', 'Kilat Mingguan', 'Kilat Mingguan']) await card(app, name).click();
  await expect(card(app, 'Kilat Bulanan')).toContainText('Sisa 71 Stok');
  await forward(app).click();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');
  await page.getByTestId('CheckoutMethod').waitFor();
  await page.getByTestId('BtnPayment').click();
  await answerPopup(page, 'Kamu yakin', 'Iya');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: 54_000 }]);
  expect(flashSaleOf(backend.world).stock[salePackage]).toBe(71);
});

test('whoever comes back to the sale later reads what is left of it', async ({ app, backend, page }) => {
  await app.signIn();
  await app.go('VODAZOFLASHSALE');
  await expect(card(app, 'Kilat Bulanan')).toContainText('Sisa 72 Stok');
  flashSaleOf(backend.world).stock[salePackage] = 0;
  await skipSeconds(page, backend, 3600);
  await app.leaveAndReturn();
  await expect(card(app, 'Kilat Bulanan')).toContainText('Stok Habis');
});

test('a refused calendar still leaves the reminder set', async ({ app, backend, page }) => {
  scheduleFlashSale(backend.world, { opensIn: HOUR });
  await app.signIn(undefined, { permissions: { calendar: 'blocked' } });
  await loadCatalogue(app);
  await app.go('VODAZOFLASHSALE');
  await remind(app);
  await expect(page.getByText('Pengingat Aktif')).toHaveCount(4);
  expect(await app.call('calendar.events')).toEqual([]);
});

test('the end takes the sale from under the cart, and its items out of it', async ({ app, backend, page }) => {
  await app.signIn();
  await app.go('NONTELCOSHOP');
  await fillCart(app, [salePackage, weekly]);
  await app.go('VODAZOFLASHSALE');
  await page.getByTestId('FooterCart').last().click();
  await app.expectPage('VODAZOCART');
  await skipSeconds(page, backend, 9 * 3600);
  await app.leaveAndReturn();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARD', 'NONTELCOSHOP', 'VODAZOCART');
  await page.getByTestId('CartSubmit').click();
  await app.expectStack('DASHBOARD', 'NONTELCOSHOP', 'PAYMENTVODAZO');
  expect((await app.state()).order.draft.price).toMatchObject({ bundle: 25_000, bundleFS: 0 });
});

test('a sale that ends after a declined payment is told of once', async ({ app, backend, page }) => {
  scheduleFlashSale(backend.world, { closesIn: 60_000 });
  await app.signIn();
  await app.go('VODAZOFLASHSALE');
  await card(app, 'Kilat Bulanan').click();
  await forward(app).click();
  await payWith(app, 'cc');
  await inGateway(page, 'cancel');
  await button(page, 'Ganti Metode Pembayaran').click();
  await chooseMethod(app, 'vabca');
  await skipSeconds(page, backend, 61);
  await payButton(app).click();
  await answerPopup(page, 'udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');
  await packageCard(page, weekly).click();
  await expect(basketTotal(page)).toHaveText('Rp 25.000');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a voucher of an order that was given up at home is no concern of the sale', async ({ app, page }) => {
  await app.signIn();
  await app.go('TOPUPPAGE');
  await packageCard(page, weekly).click();
  await forward(app).click();
  await applyVoucher(page, demoVouchers.fixed);
  for (const left of ['PAYMENTVODAZO', 'TOPUPPAGE']) {
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(left);
    await app.pressBack();
  }
  await page.getByTestId('screen-TheLatest').getByTestId('BannerFlash_id').click();
  await card(app, 'Kilat Bulanan').click();
  await forward(app).click();
  await chooseMethod(app, 'pulsa');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('a refused refetch empties the sale and its part of the basket, and a lost one says so', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn();
  await fillCart(app, [salePackage]);
  await app.go('VODAZOFLASHSALE');
  backend.failOnce('getCampaignFlashSale', { body: { status: 0 } });
  await pullToRefresh(page.getByTestId('FlashSaleList'));
  await answerPopup(page, 'Promo Flash Sales udah selesai', 'Beli Kuota Lain');
  await expect(page.getByTestId('FlashSaleEmpty')).toBeVisible();
  await expect(page.getByTestId('FooterCart')).toBeHidden();
  await expect.poll(async () => (await app.state()).modal.isShow).toBe(false);
  await pullToRefresh(page.getByTestId('FlashSaleList'));
  await expect(card(app, 'Kilat Bulanan')).toContainText('Sisa 72 Stok');

  backend.fail('getCampaignFlashSale', { cutOff: 'before' });
  await pullToRefresh(page.getByTestId('FlashSaleList'));
  await expect(page.getByText('Belum bisa diperbarui')).toBeVisible();
  await expect(card(app, 'Kilat Bulanan')).toBeVisible();
});

test('a sale that was lost at home comes with the shop, and an order from it is changed there', async ({
  app,
  backend,
  page,
}) => {
  const lift = backend.fail('getCampaignFlashSale', { cutOff: 'before' });
  await app.signIn();
  await expect.poll(() => backend.requests('getCampaignFlashSale').length).toBeGreaterThan(0);
  await selectHeldOrder(app, backend, { products: [weekly, saleTopping] });
  await app.go('PAYMENTVODAZO', { isChangePaymentMethod: true });
  await expect(page.getByTestId('FooterTotal')).toHaveText('Rp 34.000');
  lift();
  await app.go('TOPUPPAGE', { isEdit: true });
  await expect(basketTotal(page)).toHaveText('Rp 34.000');
});

test('an unlimited package is taken after its notice, and counts once when it is on both shelves', async ({
  app,
  page,
}) => {
  await app.signIn();
  await fillCart(app, [weekly]);
  const item = (await app.state()).flashsale.packageDataFS[salePackage];
  const popup = { ...item.popup, title: 'Catatan', htmlDesc: '<b>Batas</b> wajar' };
  await app.dispatch('setPackageFlashSale', {
    [weekly]: { ...item, id: weekly, price: 9000, isUnlimited: true, popup },
  });
  await app.go('VODAZOFLASHSALE');
  const total = page.getByTestId('FooterTotal').last();

  await card(app, 'Kilat Bulanan').click();
  await answerPopup(page, 'Batas wajar', 'Nanti Dulu');
  await expect(total).toHaveText('Rp 25.000');
  await card(app, 'Kilat Bulanan').click();
  await answerPopup(page, 'Batas wajar', 'Oke');
  await expect(total).toHaveText('Rp 9.000');

  await app.go('NONTELCOSHOP');
  await expect(page.getByTestId('FooterTotal')).toHaveText(['Rp 9.000', 'Rp 9.000']);
});
