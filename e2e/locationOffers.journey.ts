import { demoNumbers } from '../sandbox/demoAccounts';
import { lineOf } from '../sandbox/features/line/state';
import { offerBannersOf } from '../sandbox/features/locationOffers';
import { cities, demoOffers } from '../sandbox/features/locationOffers/campaigns';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { tryAgain } from './support/loads';
import { payWith } from './support/methods';
import { payAway } from './support/paying';
import { answerPopup } from './support/presses';
import { basketTotal, checkOut, packageCard } from './support/shop';

const shown = ({ page }: App, id: string) => page.getByTestId(id).filter({ visible: true });
const activate = (app: App) => shown(app, 'RoduzPackageLBOBtn').first().click();
const offer = (app: App) => shown(app, `LboPackage${demoOffers.package}`);
const inEnglish = { device: { language: 'en' } };

test.beforeEach(({ backend }) => {
  backend.accounts.get(demoNumbers.active).language_setting = 'en';
});

test('a package and a topping from nearby are bought in one order', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('TOPUPPAGE');
  await activate(app);
  await expect(offer(app)).toContainText('10 GB · 7 days · Rp 20.000');
  await shown(app, 'LboVodazo0').click();
  await expect(offer(app)).toHaveAttribute('aria-selected', 'true');
  await expect(basketTotal(page)).toHaveText(/20\.000/);

  await page.getByTestId('ShopTab-VODAZOTOPPING').click();
  // A look at a subscription must not send the offer's toppings to a page of their own.
  await shown(app, 'Toppingnetflix').click();
  await shown(app, 'SheetClose').click();
  await shown(app, `LboCampaign${demoOffers.toppingCampaign}`).click();
  const sheet = page.getByTestId('LboAddonSheet');
  const toppings = sheet.getByTestId(/^RoduzToppingBtn/);
  await toppings.nth(0).click();
  await toppings.nth(1).click();
  await expect(basketTotal(page).last()).toHaveText(/30\.000/);
  await toppings.nth(1).click();
  await expect(sheet.getByTestId('FooterTotal')).toHaveText(/26\.000/);
  await page.getByTestId('LboAddonClose').click();
  await expect(sheet).toHaveCount(0);

  await shown(app, `LboCampaign${demoOffers.toppingCampaign}`).click();
  await expect(toppings.first()).toHaveAttribute('aria-selected', 'true');
  await sheet.getByTestId('CheckOutBtn').click();
  await app.expectPage('PAYMENTVODAZO');
  await expect(sheet).toHaveCount(0);
  await payWith(app, 'vabca');
  await app.expectStack('PAYMENTCONFIRMATION');
  await payAway(backend);

  const { plans, history } = lineOf(backend.accounts.get(demoNumbers.active));
  expect(history[0].total).toBe(26_000);
  expect(plans.filter(({ id }) => [demoOffers.package, demoOffers.topping].includes(id))).toHaveLength(2);
});

test('offers that arrive before the catalogue can still be ordered', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'granted' } });
  const release = backend.hold('getDataBuildPackage');
  await app.go('TOPUPPAGE');
  await expect(offer(app)).toBeVisible();
  release();
  await expect(shown(app, 'VodazoBYOP')).toBeVisible();
  await offer(app).click();
  await checkOut(page);
  await app.expectPage('PAYMENTVODAZO');
  expect(backend.requests('createOrder')).toMatchObject([{ body: { payment_amount: 20_000 } }]);
});

test('what is sold in another city only leaves the basket with a word', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'granted' } });
  await app.go('TOPUPPAGE');
  await offer(app).click();
  await packageCard(page, demoProducts.weekly).click();
  await expect(basketTotal(page)).toHaveText('Rp 45.000');

  await app.call('position.set', cities.Bandung);
  await skipSeconds(page, backend, 3 * 3600);
  await app.leaveAndReturn();
  await answerPopup(page, 'taken it out of your cart', 'OK');
  await expect(basketTotal(page)).toHaveText('Rp 25.000');

  await shown(app, 'LboPackage603').click();
  await app.call('position.set', { ...cities.Jakarta, isEnabled: false });
  await skipSeconds(page, backend, 3 * 3600);
  await app.leaveAndReturn();
  const release = backend.hold('getLboCampaignVodazo');
  await activate(app);
  await expect(shown(app, 'RoduzPackageLBOBtn')).toHaveCount(0);
  await app.go('PROFILE');
  release();
  await expect.poll(async () => (await app.state()).lbo.currentLocation.city).toBe('Jakarta');
  await expect(page.getByTestId('popup')).toBeHidden();
  await app.pressBack();
  await answerPopup(page, 'taken it out of your cart', 'OK');
  await expect(basketTotal(page)).toHaveText('Rp 25.000');
  await checkOut(page);
  await app.expectPage('PAYMENTVODAZO');
});

test('offers on show can only be taken once it is known that the user is still there', async ({ app, backend }) => {
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'granted' } });
  await expect.poll(async () => (await app.state()).lbo.isLost).toBe(false);
  const release = backend.hold('getLboCampaignVodazo');
  await app.go('TOPUPPAGE');
  await expect(offer(app)).toHaveCSS('pointer-events', 'none');
  release();
  await expect(offer(app)).toHaveCSS('pointer-events', 'auto');
});

test('an offer that has outlived the catalogue shows in the basket', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'granted' } });
  await app.go('TOPUPPAGE');
  await expect(offer(app)).toBeVisible();
  await app.call('navigation.AppGoBack');
  await app.dispatch('clearProduct');
  await app.go('TOPUPPAGE', { isEdit: true, screen: 'VODAZOTOPPING' });
  await shown(app, `LboCampaign${demoOffers.toppingCampaign}`).last().click();
  await shown(app, `RoduzToppingBtn${demoOffers.topping}`).click();
  await page.getByTestId('LboAddonSheet').getByTestId('FooterCart').click();
  await expect(shown(app, 'BasketTotal')).toContainText('6.000');
});

test('a refusal keeps the prompt, a block opens the settings, and GPS is asked for next', async ({ app, backend }) => {
  const position = { isEnabled: false, ...cities.Yogyakarta };
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'denied' }, position });
  await app.go('TOPUPPAGE');
  const section = shown(app, 'LboSection').first();

  await activate(app);
  await expect.poll(() => app.call('permissions.asked')).toContain('location');
  await expect(section).toContainText('Turn on your location');

  await app.call('permissions.set', { location: 'blocked' });
  await activate(app);
  await expect.poll(() => app.call('systemSettings.opened')).toEqual(['app']);

  await app.call('permissions.set', { location: 'granted' });
  await app.leaveAndReturn();
  await expect(section).toContainText('First, turn on your GPS');
  expect(backend.requests('getLboCampaignVodazo')).toEqual([]);

  await app.call('position.set', { failure: 'timeout' });
  await activate(app);
  await section.getByTestId('LoadLost').waitFor();
  await app.call('position.set', { failure: null });
  await tryAgain(section);
  await expect(section).toContainText(/Yogyakarta.*coming really soon/);
});

test('the server switches the section off for one tab', async ({ app, page, backend }) => {
  offerBannersOf(backend.world).active.vodazo_package_topup = '0';
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('TOPUPPAGE');
  await activate(app);
  await expect.poll(() => backend.requests('getLboCampaignVodazo').length).toBe(1);
  await page.getByTestId('ShopTab-VODAZOTOPPING').click();
  await expect(shown(app, `LboCampaign${demoOffers.toppingCampaign}`)).toBeVisible();
  await page.getByTestId('ShopTab-VODAZOPACKAGE').click();
  await expect(shown(app, 'VodazoBYOP')).toBeVisible();
  await expect(offer(app)).toHaveCount(0);
});

test('a link to what is on in the city asks where that is, and says when the answer is lost', async ({
  app,
  page,
  backend,
}) => {
  const lift = backend.fail('getLboCampaignVodazo', { cutOff: 'before' });
  await app.signIn(demoNumbers.active, { ...inEnglish, position: cities.Yogyakarta });
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=locationbasedpromotion');
  await app.expectPage('LOCATIONBASEDPROMOTION');
  const shownPage = page.getByTestId('screen-LocationBasedPromotion');
  await shownPage.getByText('Activate', { exact: true }).click();
  await expect(shownPage.getByTestId('LoadLost')).toBeVisible();
  lift();
  await tryAgain(shownPage);
  await expect(shownPage).toContainText(/full of life.*Yogyakarta/);
});

test('where no offers are sold, a card leads to what is on in the city', async ({ app, page }) => {
  const position = cities.Yogyakarta;
  await app.signIn(demoNumbers.active, { ...inEnglish, permissions: { location: 'granted' }, position });
  await page.getByTestId('UpdatesInsights').locator('img[src*="home-nearby"]').click();
  await app.expectPage('LOCATIONBASEDPROMOTION');
  await expect(page.getByTestId('screen-LocationBasedPromotion')).toContainText(/full of life.*Yogyakarta/);

  await page.getByTestId('LbpPromotions-0').getByText('Malioboro', { exact: true }).click();
  await answerPopup(page, 'Go to the selected location', 'Navigate To Location');
  await expect.poll(() => app.call('links.opened')).toEqual([expect.stringMatching(/^geo:-7\.7/)]);

  await page.getByTestId('LbpPromotions-1').getByText('Sleman', { exact: true }).click();
  await expect(page.getByTestId('popup').getByRole('button')).toHaveCount(1);
  await answerPopup(page, 'Go to the selected location', 'OK');

  await page.getByTestId('LbpEvent-jogja-music').click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Afternoon Music on the Square');
});
