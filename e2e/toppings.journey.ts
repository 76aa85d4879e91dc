import { demoNumbers } from '../sandbox/demoAccounts';
import { favouritesOf } from '../sandbox/features/catalogue/toppingAnswers';
import { lineOf } from '../sandbox/features/line/state';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { chargesOf } from '../sandbox/features/payments/bank';
import type { Backend } from '../sandbox/server';
import { expect, test, type App } from './support';
import { payWith } from './support/methods';
import { createOrder } from './support/orders';
import { answerPopup } from './support/presses';
import { watchRedraws } from './support/redraws';
import { applyVoucher } from './support/vouchers';

const shown = ({ page }: App, id: string) => page.getByTestId(id).filter({ visible: true }).last();
const sheet = ({ page }: App) => page.getByTestId('ToppingSheet');
const subscriber = (backend: Backend) => backend.accounts.get(demoNumbers.active);
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();

async function tap(app: App, ...ids: string[]) {
  for (const id of ids) await shown(app, id).click();
}

async function openTab(app: App, link: object = {}) {
  await app.signIn();
  await app.dispatch('getPlanRemaining');
  // A link to a checkout may have led on to the payment before anybody looks.
  await app.call('navigation.AppRouteNavigate', 'TOPUPPAGE', { screen: 'VODAZOTOPPING', ...link });
}

async function payFor(app: App, backend: Backend, id: string, amount: number) {
  await app.expectPage('PAYMENTVODAZO');
  await payWith(app, 'pulsa');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(chargesOf(backend.world)).toMatchObject([{ amount }]);
  expect(lineOf(subscriber(backend)).history[0].items).toMatchObject([{ id }]);
}

test('a topping is bought by its category, and a tap redraws only its card and the bar', async ({
  app,
  backend,
  page,
}) => {
  const redrawnBy = await watchRedraws(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openTab(app);
  await tap(app, 'Toppingvideo', 'RoduzToppingBtn204');
  const redraws = await redrawnBy(async () => {
    await tap(app, 'RoduzToppingBtn205');
    await expect(sheet(app).getByTestId('FooterTotal')).toContainText('20.000');
  });
  const touched = redraws.flatMap(({ within }) => within);
  expect(touched).toContain('RoduzToppingBtn205');
  expect(touched).not.toContain('RoduzToppingBtn206');
  expect(touched).not.toContain('FavouriteToppings');

  await tap(app, 'RoduzToppingBtn204', 'CheckOutBtn');
  await payFor(app, backend, '205', 15_000);
});

test('a roaming topping is bought by its country, and closing a country leads back to the others', async ({
  app,
  backend,
}) => {
  await openTab(app);
  await tap(app, 'Toppingroaming', 'Jepang');
  await expect(sheet(app)).toContainText('tiba di Jepang');
  await tap(app, 'SheetClose', 'Singapura');
  await expect(sheet(app).getByTestId(/^RoduzToppingBtn/)).toHaveCount(2);
  await tap(app, 'RoduzToppingBtn231', 'CheckOutBtn');
  await payFor(app, backend, '231', 45_000);
});

test('a subscription goes in from its own page, and shuts out the others of its kind', async ({ app, page }) => {
  await openTab(app);
  await tap(app, 'Toppingnetflix', 'RoduzToppingBtn213', 'SubscribeToppingBtn');
  await expect(sheet(app).getByTestId('FooterTotal')).toContainText('69.000');
  await expect(shown(app, 'RoduzToppingBtn214')).toBeDisabled();
  await tap(app, 'RoduzToppingBtn213');
  await expect(shown(app, 'RoduzToppingBtn214')).toBeEnabled();
  await expect(page.getByTestId('FooterTotal')).toHaveCount(0);
});

test('eight favourites are saved after a refusal, and a new one is bought', async ({ app, backend, page }) => {
  await openTab(app);
  await tap(app, 'FreePlace');
  await expect(shown(app, 'EditFavourites')).toBeDisabled();
  await expect(shown(app, 'Toppingroaming')).toBeDisabled();
  await tap(app, 'Toppinggames', 'Toppingstudy', 'Toppingnight');
  await expect(shown(app, 'Toppingchat')).toBeDisabled();

  const refuse = backend.hold('editListTopping', { body: { status: 0 } });
  await tap(app, 'EditFavourites');
  await expect(page.getByTestId('Loading')).toBeVisible();
  refuse();
  await closePopup(app);
  await expect(shown(app, 'FavouriteCount')).toHaveText('8/8');
  backend.failOnce('getToppingCategory', { cutOff: 'before' });
  await tap(app, 'EditFavourites');
  await expect(page.getByTestId('FavouriteCount')).toHaveCount(0);
  expect(favouritesOf(subscriber(backend)).names.join()).toBe(
    'social_media,roaming,video,music,calls,netflix,study,night',
  );

  await tap(app, 'Toppingnetflix', 'RoduzToppingBtn213');
  await app.expectPage('SUBSCRIPTIONSADDONDETAIL');
  await app.pressBack();
  await app.expectPage('PERSONALIZETOPPING');
  await expect(page.getByTestId('FavouriteCount')).toHaveCount(0);

  await tap(app, 'ArrowBackBtn');
  await app.expectPage('VODAZOTOPPING');
  const grid = page.getByTestId('FavouriteToppings');
  await expect(grid.getByTestId('Toppinggames')).toHaveCount(0);
  await grid.getByTestId('Toppingnight').click();
  await tap(app, 'RoduzToppingBtn220', 'CheckOutBtn');
  await payFor(app, backend, '220', 3_000);
});

test('the page of all toppings fills when opened early, and stays open after a refused order', async ({
  app,
  backend,
  page,
}) => {
  const release = backend.hold('getToppingCategory');
  await openTab(app);
  await page.getByTestId('screen-VodazoTopping').getByText('Lihat Semua').click();
  await app.expectPage('PERSONALIZETOPPING');
  await expect(shown(app, 'MyToppings')).toBeVisible();
  await expect(shown(app, 'MyToppings').getByTestId('FreePlace')).toHaveCount(0);
  release();
  backend.failOnce('createOrder', { body: { status: 0 } });
  await tap(app, 'Toppingchat', 'RoduzToppingBtn215', 'CheckOutBtn');
  await closePopup(app);
  await tap(app, 'CheckOutBtn');
  await applyVoucher(page, demoVouchers.percent);
  await app.pressBack();
  await tap(app, 'CheckOutBtn');
  await answerPopup(page, 'Vouchermu belum terpasang', 'Oke');
  await payFor(app, backend, '215', 4_000);
});

test('a checkout link waits out a failed load, and orders once', async ({ app, backend }) => {
  backend.failOnce('getToppingCountry', { body: { status: 0 } });
  await openTab(app, { slugType: 'topping?checkout=', slugValue: 'films-213' });
  await expect.poll(() => backend.requests('createOrder').length).toBe(1);
  await payFor(app, backend, '213', 69_000);
  expect(backend.requests('createOrder')).toHaveLength(1);
});

test('a link that waits for the quota orders nothing once the user has gone on', async ({ app, backend, page }) => {
  const follow = (planId: string) =>
    app.call('navigation.AppRouteNavigate', 'TOPUPPAGE', {
      screen: 'VODAZOTOPPING',
      type: 'request_vodazo_topping',
      planId,
    });
  const cover = page.getByTestId('Loading');
  await app.signIn();

  const answerFirst = backend.hold('getPlanRemaining');
  await follow('213');
  await expect(cover).toBeVisible();
  await app.go('PROFILE');
  answerFirst();
  await expect.poll(async () => (await app.state()).order.cart.addon).toEqual({ 213: true });
  await page.waitForTimeout(500);
  await app.expectStack('DASHBOARD', 'TOPUPPAGE', 'PROFILE');
  await app.call('navigation.AppGoBack');
  await app.call('navigation.AppGoBack');

  const answerSecond = backend.hold('getPlanRemaining');
  await follow('213');
  await expect(cover).toBeVisible();
  await follow('205');
  await app.expectPage('PAYMENTVODAZO');
  answerSecond();
  await payFor(app, backend, '205', 15_000);
});

test('an edit keeps the loaded toppings, until a message about gifts has led away from them', async ({
  app,
  backend,
}) => {
  await app.signIn();
  await createOrder(app, ['205']);
  await app.dispatch('getToppingRecommendation');
  const loads = backend.requests('getAddonData').length;
  await app.go('TOPUPPAGE', { screen: 'VODAZOTOPPING', isEdit: true });
  await tap(app, 'Toppingvideo');
  await expect(shown(app, 'RoduzToppingBtn205')).toHaveAttribute('aria-selected', 'true');
  await tap(app, 'RoduzToppingBtn204');
  await expect(sheet(app).getByTestId('FooterTotal')).toContainText('20.000');
  expect(backend.requests('getAddonData')).toHaveLength(loads);

  await app.pressBack();
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=formgift');
  await app.expectPage('FORMGIFT');
  await app.pressBack();
  await tap(app, 'Toppingvideo');
  await expect(shown(app, 'RoduzToppingBtn204')).toHaveAttribute('aria-selected', 'true');
});

test('the tab loads anew after gifting, and its link does not take the topping out', async ({ app, backend }) => {
  await openTab(app, { slugType: 'topping?cart=', slugValue: '205' });
  await expect(shown(app, 'FooterTotal')).toContainText('15.000');
  await tap(app, 'ShopTab-VODAZOPACKAGE', 'send_gift');
  await app.expectPage('FORMGIFT');
  await app.dispatch('clearProduct');
  await app.call('navigation.AppGoBack');
  await tap(app, 'ShopTab-VODAZOTOPPING', 'Toppingvideo', 'RoduzToppingBtn204');
  await expect(sheet(app).getByTestId('FooterTotal')).toContainText('20.000');
  expect(backend.requests('getAddonData')).toHaveLength(2);
});
