import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { lineOf } from '../sandbox/features/line/state';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { packageCard, slideToEnd } from './support/shop';

const { weekly, promo, topping, subscription } = demoProducts;
const LOST = { cutOff: 'before' } as const;
/** Four tries, three seconds apart. */
const afterAllTries = { timeout: 25_000 };

const shown = ({ page }: App, id: string) => page.getByTestId(id).filter({ visible: true }).last();
const notice = ({ page }: App, within: string) => page.getByTestId(within).getByTestId('LoadLost');
const retry = (app: App, within: string) => notice(app, within).first().getByText('Coba Lagi').click();

test('what the shop has lost can be tried again on each tab', async ({ app, backend }) => {
  await app.signIn();
  const repair = backend.failAll(LOST);
  await app.go('TOPUPPAGE');
  const tabs = [
    ['VODAZOPACKAGE', 'screen-VodazoPackage', `Buttontearing${promo}`, 'VodazoBYOP'],
    ['VODAZOTOPPING', 'screen-VodazoTopping', 'Toppingvideo'],
    ['VODAZOCREDIT', 'screen-VodazoCredit', 'VodazoCreditBtn10000'],
  ];
  for (const [tab, screen] of tabs) {
    await shown(app, `ShopTab-${tab}`).click();
    await expect(notice(app, screen).first()).toBeVisible(afterAllTries);
  }
  repair();
  for (const [tab, screen, ...products] of tabs) {
    await shown(app, `ShopTab-${tab}`).click();
    await retry(app, screen);
    for (const product of products) await expect(shown(app, product)).toBeVisible();
    await expect(notice(app, screen)).toHaveCount(0);
  }
});

test('what joining has lost can be tried again, once its popup is closed too', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered);
  const repair = backend.failAll(LOST);
  await app.go('CHOOSEPACKAGE');
  await expect(page.getByTestId('popup')).toContainText('Tidak dapat memuat katalog', afterAllTries);
  await app.pressBack();
  repair();
  await retry(app, 'screen-ChoosePackages');
  await shown(app, `RoduzPackageBtn${promo}`).click();

  await app.expectPage('CHOOSEADDON');
  await app.call('navigation.AppGoBack');
  await app.dispatch('clearProduct');
  const repairAgain = backend.failAll(LOST);
  await app.go('CHOOSEADDON');
  await expect(notice(app, 'screen-ChooseAddOn')).toHaveCount(2, afterAllTries);
  repairAgain();
  backend.fail('getToppingCategoryV1', { body: { status: 1, data: [] } });
  await retry(app, 'screen-ChooseAddOn');
  await expect(shown(app, `RoduzToppingBtn${topping}`)).toBeVisible();
  await expect(shown(app, 'RoduzCreditBtn25000')).toBeVisible();
});

test('a lost list takes no other one with it', async ({ app, page, backend }) => {
  backend.fail('getToppingCountry', LOST);
  backend.fail('getPredefinedpackages', LOST);
  await app.signIn();
  await app.go('TOPUPPAGE');
  await expect(packageCard(page, promo)).toBeVisible();
  await shown(app, 'ShopTab-VODAZOTOPPING').click();
  await shown(app, 'Toppingvideo').click();
  await expect(shown(app, 'RoduzToppingBtn205')).toBeVisible();
  await shown(app, 'SheetClose').click();
  await shown(app, 'Toppingroaming').click();
  await expect(notice(app, 'DestinationPicker')).toBeVisible(afterAllTries);
});

test('what is not on sale leaves its place', async ({ app, page, backend }) => {
  backend.fail('getPromoPackages', { body: { status: 1, data: [] } });
  Object.assign(appSettingsOf(backend.world).switches, { CATALOGUE_TOPPING: false, CATALOGUE_PULSA: false });
  await app.signIn();
  await app.go('TOPUPPAGE');
  await expect(packageCard(page, weekly)).toBeVisible();
  await expect(page.getByTestId('BundleList').getByText('Promo buat kamu')).toHaveCount(0);
  for (const tab of ['VODAZOTOPPING', 'VODAZOCREDIT']) {
    await shown(app, `ShopTab-${tab}`).click();
    await expect(shown(app, 'LoadEmpty')).toContainText('Lagi gak ada yang dijual');
  }
  await app.go('PERSONALIZETOPPING');
  await expect(page.getByTestId('screen-PersonalizeTopping').getByTestId('LoadEmpty')).toBeVisible();
});

test('nobody is sold a second Netflix because the app has not heard of the first', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('TOPUPPAGE', { screen: 'VODAZOTOPPING' });
  const repair = backend.fail('getPlanRemaining', LOST);
  await shown(app, 'Toppingnetflix').click();
  await expect(page.getByTestId('popup')).toContainText('lagi ada kendala');
  await expect(page.getByTestId('ToppingSheet')).toBeHidden();
  repair();
  await page.getByTestId('popup').getByRole('button').first().click();

  const { plans } = lineOf(backend.accounts.get(demoNumbers.active));
  plans.push({ ...plans.find(({ kind }) => kind === 'addon')!, id: '213', category: 'netflix' });
  await shown(app, 'Toppingnetflix').click();
  const notice = page.getByText('Kamu udah langganan Netflix');
  await expect(notice).toBeVisible();

  await app.pressBack();
  await expect(notice).toBeHidden();
  await app.go('TOPUPPAGE', { screen: 'VODAZOTOPPING', type: 'request_vodazo_topping', planId: subscription });
  await expect(notice).toBeVisible();
  expect((await app.state()).order.cart.addon).toBeFalsy();
});

test("the sliders of one's own package stay where the user has put them, and a lost price can be asked for", async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('TOPUPPAGE');
  await expect(shown(app, 'VodazoBYOP')).toBeVisible();
  await app.call('navigation.AppGoBack');

  const values = backend.hold('getDataBuildPackage');
  await app.go('TOPUPPAGE');
  await shown(app, 'VodazoBYOP').click();
  const firstPrice = backend.hold('queryCustomPackage');
  await slideToEnd(page, 'data', 'most');
  await slideToEnd(page, 'validity', 'least');
  values();
  firstPrice();
  await expect(page.getByTestId('OwnPackagePrice')).toContainText('127.500');

  // The popup for such a failure would lie over the notice.
  const repair = backend.fail('queryCustomPackage', { httpStatus: 503 });
  await slideToEnd(page, 'data', 'least');
  await expect(page.getByTestId('CreatePackageBtn')).toBeDisabled();
  await expect(notice(app, 'OwnPackagePrice')).toBeVisible();
  repair();
  await notice(app, 'OwnPackagePrice').click();
  await expect(page.getByTestId('CreatePackageBtn')).toBeEnabled();
});
