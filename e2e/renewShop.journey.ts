import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { demoOffers } from '../sandbox/features/locationOffers/campaigns';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { payWith } from './support/methods';
import { createOrder, fillCart } from './support/orders';
import { payAway } from './support/paying';
import { answerPopup } from './support/presses';
import { watchRedraws, type Redraw } from './support/redraws';
import { basketTotal, checkOut, packageCard, slideToEnd } from './support/shop';

const { daily, weekly, monthly, promo, withNotice, credit, tote, salePackage, buildYourOwn, recommended } =
  demoProducts;

const line = (backend: Backend) => lineOf(backend.accounts.get(demoNumbers.active));
const ownPrice = ({ page }: App) => page.getByTestId('OwnPackagePrice');
const ownCard = ({ page }: App) => page.getByTestId('VodazoBYOP').filter({ visible: true });

async function payByTransfer(app: App, backend: Backend) {
  await app.expectPage('PAYMENTVODAZO');
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await payAway(backend);
}

test('packages and credit are chosen, paid and then on the line', async ({ app, page, backend }) => {
  const before = { credit: line(backend).credit, plans: line(backend).plans.map(plan => plan.id) };
  await app.signIn();
  await app.go('TOPUPPAGE');

  await page.getByTestId('filterMingguan').first().click();
  await expect(packageCard(page, daily)).toHaveCount(0);
  await packageCard(page, weekly).click();
  await page.getByTestId('filterSemua').first().click();

  await packageCard(page, withNotice).click();
  await expect(page.getByTestId('StickyFilter')).toBeVisible();
  await expect(basketTotal(page)).toHaveText(/25\.000/);
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(basketTotal(page)).toHaveText(/175\.000/);
  await packageCard(page, withNotice).click();

  await page.getByTestId('ShopTab-VODAZOCREDIT').click();
  await expect(page.getByTestId('StickyFilter')).toHaveCount(0);
  await page.getByTestId('VodazoCreditBtn10000').click();
  await expect(basketTotal(page)).toHaveText(/35\.000/);
  await page.getByTestId('CheckOutBtn').dblclick();
  await payByTransfer(app, backend);

  expect(backend.requests('createOrder')).toHaveLength(1);
  expect(line(backend).credit).toBe(before.credit + 10_000);
  expect(line(backend).plans.filter(plan => !before.plans.includes(plan.id))).toMatchObject([{ id: weekly }]);
});

test("one's own package sells what the sliders show, also after gifting and an edit", async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('TOPUPPAGE');
  const answerFirstLookup = backend.hold('queryCustomPackage');
  await ownCard(app).click();
  await expect(page.getByTestId('CreatePackageBtn')).toBeDisabled();
  await slideToEnd(page, 'data', 'most');
  await expect(ownPrice(app)).toHaveText(/142\.000/);
  answerFirstLookup();
  await page.getByTestId('CreatePackageBtn').click();
  await expect(basketTotal(page)).toHaveText(/142\.000/);

  await page.getByTestId('send_gift').click();
  await app.expectPage('FORMGIFT');
  await app.dispatch('getGiftPackages');
  const finishReload = backend.hold('getByoPackages');
  await app.call('navigation.AppGoBack');
  await expect.poll(() => backend.requests('getByoPackages')).toHaveLength(2);
  await checkOut(page);
  await app.expectPage('PAYMENTVODAZO');
  finishReload();

  await expect.poll(async () => (await app.state()).order.detail?.payment_amount).toBe(142_000);
  await app.call('navigation.AppRoutePush', 'TOPUPPAGE', { isEdit: true });
  await expect(packageCard(page, weekly).last()).toBeVisible();
  await ownCard(app).last().click();
  await ownCard(app).last().click();
  await expect(ownPrice(app)).toHaveText(/142\.000/);
  await slideToEnd(page, 'validity', 'least');
  await expect(ownPrice(app)).toHaveText(/127\.500/);
  await page.getByTestId('CreatePackageBtn').click();
  await expect(basketTotal(page).last()).toHaveText(/127\.500/);
  await page.getByTestId('CheckOutBtn').last().click();
  await payByTransfer(app, backend);

  expect(line(backend).history[0]).toMatchObject({
    total: 127_500,
    items: [{ id: buildYourOwn, allowances: [{ size: 50, days: 1 }] }],
  });
});

for (const [flow, payPage] of [
  ['payment_list', 'PAYMENTVODAZO'],
  ['new_checkout', 'VODAZOCHECKOUT'],
]) {
  test(`an edit that is given up leaves one's own package as ordered (${flow})`, async ({ app, page, backend }) => {
    await app.signIn(undefined, { remoteConfig: { values: { vodazo_checkout: flow } } });
    await app.go('TOPUPPAGE');
    await ownCard(app).click();
    await slideToEnd(page, 'data', 'most');
    await expect(ownPrice(app)).toHaveText(/142\.000/);
    await page.getByTestId('CreatePackageBtn').click();
    await checkOut(page);
    const { chargeId } = (await app.state()).products.bundleData[buildYourOwn];

    const answerLate = backend.hold('getPredefinedpackages');
    await app.expectPage(payPage);
    await expect.poll(async () => (await app.state()).order.detail?.payment_amount).toBe(142_000);
    await app.call('navigation.AppRoutePush', 'TOPUPPAGE', { isEdit: true });
    await expect.poll(() => backend.requests('getPredefinedpackages')).toHaveLength(2);
    await ownCard(app).last().click();
    await ownCard(app).last().click();
    await slideToEnd(page, 'validity', 'least');
    await expect(ownPrice(app)).toHaveText(/127\.500/);
    await page.getByTestId('CreatePackageBtn').click();
    await expect(basketTotal(page).last()).toHaveText(/127\.500/);

    await app.call('navigation.AppGoBack');
    await expect.poll(async () => (await app.state()).products.bundleData[buildYourOwn].chargeId).toBe(chargeId);
    answerLate();
    await app.call('navigation.AppGoBack');
    await expect(packageCard(page, weekly)).toBeVisible();
    await expect(page.getByTestId('screen-VodazoPage').getByTestId('FooterTotal')).toHaveText(/142\.000/);
  });
}

test("the detail sheet's buttons add a package after its notice, and buy one", async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('TOPUPPAGE');
  await page.getByTestId(`SeeDetail${withNotice}`).click();
  await page.getByTestId('ProductDetailAddToCart').click();
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(page.getByTestId('ProductSheet')).toBeHidden();
  await expect(basketTotal(page)).toHaveText(/150\.000/);

  await page.getByTestId(`SeeDetail${weekly}`).click();
  await page.getByTestId('ProductDetailPrimary').dblclick();
  await app.expectPage('PAYMENTVODAZO');
  await expect.poll(async () => (await app.state()).order.detail?.payment_amount).toBe(175_000);
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test('a checkout link orders once, and not again at the reload after gifting', async ({ app, page, backend }) => {
  await app.signIn();
  await app.call('navigation.AppRoutePush', 'TOPUPPAGE', { slugType: 'package?checkout=', slugValue: 'mingguan-seru' });
  await app.expectPage('PAYMENTVODAZO');
  await app.call('navigation.AppGoBack');
  await page.getByTestId('request_gift').click();
  await app.expectPage('FORMREQUESTGIFT');
  const loads = () => backend.requests('getPromoPackages').length;
  const before = loads();
  await app.call('navigation.AppGoBack');
  await expect.poll(loads).toBeGreaterThan(before);
  await packageCard(page, promo).click();

  await expect(basketTotal(page)).toHaveText(/85\.000/);
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test("a link finds what only the user's city or a recommendation offers, and tells of nothing else", async ({
  app,
  page,
  backend,
}) => {
  const follow = (slugValue: string) =>
    app.call('navigation.AppRouteNavigate', 'TOPUPPAGE', { slugType: 'package?cart=', slugValue });
  await app.signIn();
  await app.call('permissions.set', { location: 'granted' });
  const answerSearch = backend.hold('getLboCampaignVodazo');
  await follow(demoOffers.package);
  await expect.poll(() => backend.requests('getRecommendationPackages').length).toBe(1);
  await expect(packageCard(page, daily)).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  answerSearch();
  await expect(basketTotal(page)).toHaveText(/20\.000/);
  await follow(recommended);
  await expect(basketTotal(page)).toHaveText(/85\.000/);
  await follow('gone');
  await answerPopup(page, texts['catalogue.gone.title'].id, texts['button.okay'].id);
});

for (const [params, total] of [
  [{}, /Rp.59\.000/],
  [{ isEdit: true }, /Rp.114\.000/],
  [{ isFromNonTelco: true }, /Rp.109\.000/],
] as const) {
  test(`the basket of a visit with ${JSON.stringify(params)}`, async ({ app, page }) => {
    await app.signIn();
    await createOrder(app, [monthly, tote]);
    await fillCart(app, [weekly, credit, tote]);
    await app.dispatch('setOrderBundleToCart', { data: { [weekly]: true }, price: 25_000 });
    await app.go('TOPUPPAGE', params);
    await expect(packageCard(page, weekly)).toBeVisible();
    await expect(basketTotal(page)).toHaveText(total);
  });
}

test('an ended sale leaves the basket and says so, and a price that was refused gives way to the new one', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await fillCart(app, [weekly, salePackage]);
  await app.go('TOPUPPAGE', { isFromNonTelco: true });
  await expect(basketTotal(page)).toHaveText(/70\.000/);
  await app.go('VODAZOCART');
  backend.failOnce('getCampaignFlashSale', { body: { status: 0 } });
  await app.dispatch('getCampaignFlashSale').catch(() => {});
  await app.call('navigation.AppGoBack');
  await answerPopup(page, 'Flash Sales udah selesai', 'Beli Kuota Lain');
  await expect(basketTotal(page)).toHaveText(/25\.000/);

  const { bundleData } = (await app.state()).products;
  await app.dispatch('setBundleData', { [weekly]: { ...bundleData[weekly], price: 20_000 } });
  await expect(basketTotal(page)).toHaveText(/20\.000/);
  await checkOut(page);
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(basketTotal(page)).toHaveText(/25\.000/);
  await checkOut(page);
  await app.expectPage('PAYMENTVODAZO');
});

test('a tap redraws its card and the bar, not the list', async ({ app, page }) => {
  const redrawsOf = await watchRedraws(page);
  await app.signIn();
  await app.go('TOPUPPAGE');
  await packageCard(page, daily).click();
  await packageCard(page, weekly).click();
  await expect(basketTotal(page)).toHaveText(/30\.000/);

  const redraws = await redrawsOf(async () => {
    await packageCard(page, weekly).click();
    await expect(basketTotal(page)).toHaveText(/Rp.5\.000/);
  });
  const inTab = redraws.filter(
    ({ within }) => within.includes('screen-VodazoPackage') && !within.includes('BannerFlash_id'),
  );
  const isOfCard = ({ within, text }: Redraw) =>
    within.some(id => id.endsWith(weekly)) || text.startsWith('Mingguan Seru');
  expect(inTab.filter(isOfCard)).not.toEqual([]);
  expect(inTab.filter(redraw => !isOfCard(redraw))).toEqual([]);
});

test('the last answer draws no card again that is there already', async ({ app, page, backend }) => {
  const redrawsOf = await watchRedraws(page);
  await app.signIn();
  const answerOwn = backend.hold('getByoPackages');
  await app.go('TOPUPPAGE');
  await packageCard(page, weekly).waitFor();

  const redraws = await redrawsOf(async () => {
    answerOwn();
    await ownCard(app).waitFor();
    await expect(page.getByTestId('screen-VodazoCredit')).toBeAttached();
  });
  // What has no text is the picture, which may load as late as this.
  expect(redraws.filter(({ within, text }) => text && within.some(id => id.endsWith(weekly)))).toEqual([]);
});
