import { demoNumbers } from '../sandbox/demoAccounts';
import { cities, demoOffers } from '../sandbox/features/locationOffers/campaigns';
import { numbersOf, searchesOf } from '../sandbox/features/numbers';
import { holdOrder } from '../sandbox/features/orders/held';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoProducts, scheduleFlashSale } from './support/catalogue';
import { logInByCode, skipSeconds } from './support/codes';
import { tryAgain } from './support/loads';
import { fillDelivery } from './support/joining';
import { createOrder } from './support/orders';
import { answerPopup, button } from './support/presses';

const { promo, monthly, weekly, topping, voiceTopping, credit, buildYourOwn, salePackage, saleTopping } = demoProducts;
const located = { permissions: { location: 'granted' } };

const shown = ({ page }: App, id: string) => page.getByTestId(id).filter({ visible: true }).last();
const tap = (app: App, id: string) => shown(app, id).click();
const closePopup = ({ page }: App) => page.getByTestId('popup').getByRole('button').first().click();

const lastOrder = (backend: Backend) => backend.requests('createOrder').at(-1)?.body;
const orderedIds = (backend: Backend) =>
  (lastOrder(backend)?.item as { plan_id: unknown }[]).map(item => String(item.plan_id)).sort();

async function goOn(app: App, to: string) {
  await tap(app, 'CheckOutBtn');
  await app.expectPage(to);
}

async function search(app: App, digits: string) {
  await app.page.getByTestId('InputCustomNumber').fill(digits);
  await tap(app, 'FindCustomNumber');
}

test('a stranger builds a package, adds to it, signs up and orders a number', async ({ app, page, backend }) => {
  await app.start({ isFirstVisit: true });
  await page.getByText('Beli SIM Kelvo').click();
  await tap(app, 'LetterLbo Roduz dan Vodazo');
  await tap(app, 'ByopId');
  await tap(app, 'CreatePackageBtn');
  await app.expectPage('CHOOSEADDON');
  await tap(app, `RoduzToppingBtn${topping}`);
  await tap(app, 'RoduzCreditBtn50000');
  await tap(app, 'RoduzCreditBtn25000');
  await goOn(app, 'AUTHMENU');
  await logInByCode(page, backend, '81234567890');

  await tap(app, 'ChoosePreNumber2');
  await expect(page.getByTestId('NumberCountdown')).toHaveText(/^0[45]:\d\d$/);
  await shown(app, 'CheckOutBtn').dblclick();
  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEPACKAGE', 'CHOOSEADDON', 'CHOOSENUMBER', 'DELIVERYOPTION');
  const [{ id, numbers }] = numbersOf(backend.world).reservations;
  expect(backend.requests('createOrder')).toHaveLength(1);
  expect(lastOrder(backend)).toMatchObject({ msisdn: numbers[2], session_id: id });
  expect(orderedIds(backend)).toEqual([buildYourOwn, topping, credit]);

  await app.pressBack();
  await expect(page.getByTestId(/ChoosePreNumber|CreateNumberBtn/)).toHaveCount(1);
  await expect(page.getByTestId('NumberCountdown')).toBeHidden();
  await expect(page.getByTestId('HeldForOrder')).toContainText(/pesanan kamu sampai .+ \d\d:\d\d, dan setelah itu/);
});

test('a stranger whose app ends during the login goes on with what was chosen', async ({ app, page, backend }) => {
  await app.start();
  await page.getByText('Beli SIM Kelvo').click();
  await tap(app, 'ByopId');
  await tap(app, 'CreatePackageBtn');
  await tap(app, `RoduzToppingBtn${topping}`);
  await goOn(app, 'AUTHMENU');
  await tap(app, 'btnloginnon_kelvo_msisdn');
  await page.getByTestId('PhoneNumberInput').fill('81234567890');
  await button(page, 'Lanjut').click();
  await page.getByTestId('CodeInput').waitFor();

  await page.reload();
  await button(page, 'Masuk').click();
  await logInByCode(page, backend, '81234567890');
  await tap(app, 'ChoosePreNumber0');
  await goOn(app, 'DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([buildYourOwn, topping]);
  await expect(page.getByTestId('JoinSummary')).toContainText('10 GB | 30');
});

test('a package chosen just before the login takes the place of an older order', async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'join', products: [weekly] });
  await app.start();
  await page.getByText('Beli SIM Kelvo').click();
  await tap(app, `RoduzPackageBtn${promo}`);
  await tap(app, `RoduzToppingBtn${topping}`);
  await goOn(app, 'AUTHMENU');
  await tap(app, 'btnlogingoogle');
  await page.frameLocator('iframe[title="In-app browser"]').getByRole('link', { name: 'Dewi' }).click();
  await app.expectPage('CHOOSENUMBER');
  await expect(page.getByTestId('screen-DashboardRoduz')).toHaveAttribute('aria-busy', 'false');

  await goOn(app, 'DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([promo, topping]);
  expect(lastOrder(backend)?.msisdn).toBe(demoNumbers.registered);
});

test('a resumed order shows its package from the sale', async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [salePackage] });
  await app.signIn(demoNumbers.ordered);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await expect(page.getByTestId('JoinSummary')).toContainText('Kilat Bulanan');
  await app.pressBack();
  await app.pressBack();
  await app.expectPage('CHOOSEADDON');
  await tap(app, 'FooterCart');
  await expect(page.getByTestId('BasketSheet')).toContainText('Kilat Bulanan');
});

test('a resumed order keeps its topping for whoever goes back before the home page has loaded', async ({
  app,
  page,
  backend,
}) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [weekly, topping] });
  await app.signIn(demoNumbers.ordered);
  const resume = page.getByText(texts['button.insight.pendingRegistration'].id);
  await resume.waitFor();
  const release = backend.hold('getOrderDetail');
  await resume.click();
  await app.expectPage('DELIVERYOPTION');
  await app.pressBack();
  await app.pressBack();
  await goOn(app, 'CHOOSENUMBER');
  release();
  await goOn(app, 'DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([weekly, topping]);
});

const pressResume = ({ page }: App) => page.getByText(texts['button.insight.pendingRegistration'].id).click();
const followLink = (app: App) => app.call('links.receive', 'kelvo://deeplink?type=deliveryoption');

for (const [answer, way, resume] of [
  ['was lost', 'from the home page', pressResume],
  ['has yet to come', 'from the home page', pressResume],
  ['was lost', 'by a link', followLink],
] as const) {
  test(`the newest order is resumed ${way} though its answer ${answer}`, async ({ app, page, backend }) => {
    const goBack = async (...routes: string[]) => {
      for (const route of routes) {
        await app.pressBack();
        await app.expectPage(route);
      }
    };
    holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [weekly] });
    await app.signIn(demoNumbers.ordered);
    await pressResume(app);
    await app.expectPage('DELIVERYOPTION');
    await goBack('CHOOSENUMBER');
    await goOn(app, 'DELIVERYOPTION');
    await goBack('CHOOSENUMBER', 'CHOOSEADDON', 'CHOOSEPACKAGE');
    await tap(app, `RoduzPackageBtn${promo}`);
    await goOn(app, 'CHOOSENUMBER');
    const isLost = answer === 'was lost';
    if (isLost) backend.failOnce('createOrder', { cutOff: 'after' });
    else backend.hold('createOrder');
    await tap(app, 'CheckOutBtn');
    if (isLost) await answerPopup(page, 'Oups, lagi ada kendala', 'Oke');
    await expect.poll(() => orderedIds(backend)).toEqual([promo]);

    await goBack('CHOOSEADDON', 'CHOOSEPACKAGE', 'DASHBOARDIJOIN');
    await resume(app);
    await expect(page.getByTestId('JoinSummary')).toContainText('Promo Gajian');
  });
}

test('a resumed order keeps what it has from the sale while that cannot be loaded', async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [salePackage, saleTopping] });
  const lift = backend.fail('getCampaignFlashSale', { cutOff: 'before' });
  await app.signIn(demoNumbers.ordered);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await app.expectPage('DELIVERYOPTION');
  await app.pressBack();
  await app.pressBack();
  await goOn(app, 'CHOOSENUMBER');
  lift();
  await goOn(app, 'DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([salePackage, saleTopping]);
});

test("a resumed package of one's own keeps its size, also where its list comes last", async ({
  app,
  page,
  backend,
}) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [buildYourOwn] });
  const release = backend.hold('getByoPackages');
  await app.signIn(demoNumbers.ordered);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await expect.poll(async () => (await app.state()).order.draft.bundle).toEqual({ [buildYourOwn]: true });
  release();
  await expect(page.getByTestId('JoinSummary')).toContainText('10 GB | 30');
});

test("an order that is resumed after the sale's end leads back to the packages", async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [salePackage, saleTopping] });
  scheduleFlashSale(backend.world, { closesIn: -1000 });
  await app.signIn(demoNumbers.ordered);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await tap(app, 'PickupId');
  await tap(app, 'Outlet101');
  await tap(app, 'ContinueBtnPckp');
  await answerPopup(page, 'Flash Sales udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEPACKAGE');

  await tap(app, `RoduzPackageBtn${promo}`);
  await goOn(app, 'CHOOSENUMBER');
  await goOn(app, 'DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([promo]);
});

for (const [kind, products, words, next] of [
  ['package', [demoOffers.package], 'Jakarta Ngebut cuma bisa dipesan di kotanya', 'CHOOSEPACKAGE'],
  ['topping', [weekly, demoOffers.topping], 'kami keluarkan dari keranjang', 'PAYMENTIJOIN'],
] as const) {
  test(`an order that is resumed in another city leads on without the ${kind} that is not sold there`, async ({
    app,
    page,
    backend,
  }) => {
    holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [...products] });
    await app.signIn(demoNumbers.ordered, { ...located, position: cities.Bandung });
    await page.getByText(texts['button.insight.pendingRegistration'].id).click();
    await tap(app, 'DeliveryId');
    await fillDelivery(app);
    await tap(app, 'CheckOutBtn');
    await answerPopup(page, words, 'Oke');
    if (kind === 'topping') await tap(app, 'CheckOutBtn');
    await app.expectPage(next);
  });
}

test('an order that is resumed in its own city keeps the topping whose search has failed', async ({
  app,
  page,
  backend,
}) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [weekly, demoOffers.topping] });
  const repair = backend.fail('getLboCampaignRoduz', { cutOff: 'before' });
  await app.signIn(demoNumbers.ordered, located);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await tap(app, 'DeliveryId');
  await fillDelivery(app);
  repair();
  await tap(app, 'CheckOutBtn');
  await app.expectPage('PAYMENTIJOIN');
  expect(orderedIds(backend)).toEqual([weekly, demoOffers.topping]);
});

test('a resumed order whose topping is gone leads on from its number too', async ({ app, page, backend }) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered, products: [weekly, demoOffers.topping] });
  await app.signIn(demoNumbers.ordered, { ...located, position: cities.Bandung });
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await app.expectPage('DELIVERYOPTION');
  await app.go('CHOOSENUMBER');
  await tap(app, 'CheckOutBtn');
  await answerPopup(page, 'kami keluarkan dari keranjang', 'Oke');
  await tap(app, 'CheckOutBtn');
  await app.expectPage('DELIVERYOPTION');
  expect(orderedIds(backend)).toEqual([weekly]);
});

test('numbers that could not be loaded are missed once, and another try brings them', async ({
  app,
  page,
  backend,
}) => {
  const lift = backend.fail('getPhoneNumberData', { cutOff: 'before' });
  await app.signIn(demoNumbers.registered);
  await app.go('CHOOSENUMBER');
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
  lift();
  await tryAgain(page);
  await expect(shown(app, 'ChoosePreNumber0')).toBeVisible();
});

test('a search works after one that failed, and its numbers stay until they are released', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.registered);
  const answerLate = backend.hold('getOrderDetail');
  await app.go('CHOOSENUMBER');
  await tap(app, 'ChoosePreNumber0');
  answerLate();
  backend.failOnce('customNumber', { body: { status: 0, message: 'busy' } });
  await tap(app, 'CreateNumberBtn');
  await search(app, '1708');
  await expect.poll(() => backend.requests('customNumber').length).toBe(1);
  await expect(page.getByTestId('PickNumberSheet')).toBeHidden();
  await closePopup(app);
  await tap(app, 'CreateNumberBtn');
  await search(app, '8888');
  await expect(page.getByTestId('popup')).toContainText('Kombinasi angka ini gak tersedia');
  await closePopup(app);
  await search(app, '1708');

  await expect(shown(app, 'CreateNumberBtn')).toContainText('(4x lagi)');
  await expect(shown(app, 'CheckOutBtn')).toBeDisabled();
  await tap(app, 'CustomChooseNumber0');
  await app.go('TICKETLIST');
  await app.pressBack();
  await expect(shown(app, 'CheckOutBtn')).toBeEnabled();
  await skipSeconds(page, backend, 301);
  await app.leaveAndReturn();
  await expect(page.getByTestId('popup')).toContainText('waktunya habis');
  await closePopup(app);
  await expect(shown(app, 'ChoosePreNumber0')).toBeEnabled();
  await expect(shown(app, 'CheckOutBtn')).toBeDisabled();
  expect(backend.requests('customNumber')).toHaveLength(3);

  searchesOf(backend.accounts.get(demoNumbers.registered)).left = 0;
  backend.hold('getPhoneNumberData');
  const lists = backend.requests('getPhoneNumberData').length;
  await app.go('TICKETLIST');
  await app.pressBack();
  await expect.poll(() => backend.requests('getPhoneNumberData').length).toBe(lists + 1);
  await tap(app, 'CreateNumberBtn');
  await search(app, '1234');
  await expect(page.getByTestId('PickNumberSheet')).toContainText(
    texts['title.chooseNumber.hasMoreLimitInputYourOwnNumber'].id,
  );
});

test('a package whose price has changed is ordered at the new one', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered);
  await app.go('CHOOSEPACKAGE');
  await shown(app, `RoduzPackageBtn${promo}`).waitFor();
  const { bundleData } = (await app.state()).products;
  await app.dispatch('setBundleData', { [promo]: { ...bundleData[promo], price: 20_000 } });
  await tap(app, `RoduzPackageBtn${promo}`);
  await goOn(app, 'CHOOSENUMBER');
  await tap(app, 'ChoosePreNumber0');
  await tap(app, 'CheckOutBtn');
  await answerPopup(page, 'Harganya udah berubah', 'Oke');
  await goOn(app, 'DELIVERYOPTION');
  expect(lastOrder(backend)).toMatchObject({ payment_amount: bundleData[promo].price });
});

test('a number that is being ordered stays chosen, though a search ends or its time runs out', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(demoNumbers.registered);
  await app.go('CHOOSEPACKAGE');
  await tap(app, `RoduzPackageBtn${promo}`);
  await goOn(app, 'CHOOSENUMBER');
  await tap(app, 'ChoosePreNumber0');
  const endSearch = backend.hold('customNumber');
  await tap(app, 'CreateNumberBtn');
  await search(app, '1708');
  await expect.poll(() => backend.requests('customNumber').length).toBe(1);
  const release = backend.hold('createOrder');
  await tap(app, 'CheckOutBtn');
  await expect.poll(() => backend.requests('createOrder').length).toBe(1);
  endSearch();
  const lists = backend.requests('getPhoneNumberData').length;
  await skipSeconds(page, backend, 301);
  await app.leaveAndReturn();
  await page.waitForTimeout(1500);
  release();
  await app.expectPage('DELIVERYOPTION');
  expect(backend.requests('getPhoneNumberData')).toHaveLength(lists);
  expect((await app.state()).order.draft.phone?.msisdn).toBe(lastOrder(backend)?.msisdn);
});

test("a link's package does not take the place of one that is chosen while the lists load", async ({
  app,
  backend,
}) => {
  await app.signIn(demoNumbers.registered);
  await app.dispatch('getCampaignFlashSale');
  const release = backend.hold('getPromoPackages');
  await app.go('CHOOSEPACKAGE', { autoSelectType: 'request_roduz_package', planId: promo, isSelectBundle: true });
  await tap(app, 'BannerFlash_id');
  await app.page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Bulanan' }).click();
  await goOn(app, 'CHOOSENUMBER');
  release();
  await expect.poll(async () => (await app.state()).products.bundleData).toHaveProperty(promo);
  await app.expectPage('CHOOSENUMBER');
  expect((await app.state()).order.draft).toMatchObject({ bundle: {}, bundleFS: { [salePackage]: true } });
});

test('a link chooses its package, and what is tapped while the page loads stays', async ({ app, backend }) => {
  await app.signIn(demoNumbers.registered, located);
  const release = backend.hold('getCreditsData');
  const releaseSale = backend.hold('getCampaignFlashSale');
  await app.go('CHOOSEPACKAGE');
  await expect(app.page.getByTestId('LboSection')).toContainText('Jakarta');
  releaseSale();
  await app.call('navigation.AppRouteNavigate', 'CHOOSEPACKAGE', {
    autoSelectType: 'request_roduz_package',
    planId: promo,
  });
  await app.expectPage('CHOOSEADDON');
  await tap(app, `RoduzToppingBtn${topping}`);
  await expect(app.page.getByTestId(/^LboCampaign/).first()).toBeVisible();
  release();
  await goOn(app, 'CHOOSENUMBER');
  const { bundle, addon } = (await app.state()).order.draft;
  expect([bundle, addon]).toEqual([{ [promo]: true }, { [topping]: true }]);
});

test('the sale offers no reminder, and its end takes its items away and leads back to the packages', async ({
  app,
  page,
  backend,
}) => {
  scheduleFlashSale(backend.world, { opensIn: 60_000, closesIn: 180_000 });
  await app.signIn(demoNumbers.registered, located);
  await app.go('CHOOSEPACKAGE');
  await tap(app, 'BannerFlash_id');
  await expect(page.getByTestId('KuotaFlash_id').first()).toBeVisible();
  await expect(page.getByText('Ingatkan saya')).toHaveCount(0);
  await skipSeconds(page, backend, 61);
  await app.leaveAndReturn();
  await page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Bulanan' }).click();
  await app.expectPage('CHOOSEADDON');
  await page.getByTestId('screen-ChooseAddOn').getByTestId('BannerFlash_id').click();
  await page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Game' }).click();
  await goOn(app, 'CHOOSENUMBER');
  expect((await app.state()).order.draft).toMatchObject({
    bundleFS: { [salePackage]: true },
    addonFS: { [saleTopping]: true },
  });

  await app.go('CHOOSEADDON');
  scheduleFlashSale(backend.world, { closesIn: -1000 });
  await skipSeconds(page, backend, 121);
  await app.leaveAndReturn();
  await answerPopup(page, 'Flash Sales udah selesai', 'Beli Kuota Lain');
  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEPACKAGE');
  const { cart, draft } = (await app.state()).order;
  expect([draft.bundleFS, draft.addonFS, cart.addonFS, draft.price?.bundleFS]).toEqual([{}, {}, {}, 0]);
});

test('a sale that closes while the server cannot be reached is no longer offered', async ({ app, page, backend }) => {
  scheduleFlashSale(backend.world, { closesIn: 120_000 });
  await app.signIn(demoNumbers.registered, located);
  await app.go('CHOOSEPACKAGE');
  await expect(shown(app, 'BannerFlash_id')).toBeVisible();
  backend.fail('getCampaignFlashSale', { cutOff: 'before' });
  await skipSeconds(page, backend, 121);
  await app.leaveAndReturn();
  await expect(page.getByTestId('BannerFlash_id')).toHaveCount(0);
});

test('a sale that is over by a clock that runs ahead is asked for once more, and not shown', async ({
  app,
  page,
  backend,
}) => {
  scheduleFlashSale(backend.world, { closesIn: 120_000 });
  await app.signIn(demoNumbers.registered, located);
  await app.go('CHOOSEPACKAGE');
  await expect(shown(app, 'BannerFlash_id')).toBeVisible();
  const asked = () => backend.requests('getCampaignFlashSale').length;
  const before = asked();
  await skipSeconds(page, backend, 121);
  await app.leaveAndReturn();
  await expect(page.getByTestId('BannerFlash_id')).toHaveCount(0);
  await page.waitForTimeout(1000);
  expect(asked()).toBe(before + 1);
  await expect(page.getByTestId('BannerFlash_id')).toHaveCount(0);
});

test('package and add-ons are changed from the payment page', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered, located);
  await createOrder(app, [weekly, topping], { join: 'courier' });
  await app.go('PAYMENTIJOIN');
  async function openCart() {
    await app.expectStack('DASHBOARDIJOIN', 'PAYMENTIJOIN');
    await expect(page.getByTestId(/screen-Choose|FlashSaleList/)).toHaveCount(0);
    await tap(app, 'FooterCart');
  }
  async function editPackage() {
    await openCart();
    await page.getByText(texts['roduz.basket.change'].id, { exact: true }).click();
    await page.getByTestId(/^BasketLine-package/).click();
  }

  await openCart();
  await page.getByText(texts['roduz.basket.footer'].id).click();
  await tap(app, `RoduzToppingBtn${topping}`);
  await tap(app, `RoduzToppingBtn${voiceTopping}`);
  await goOn(app, 'PAYMENTIJOIN');
  expect(orderedIds(backend)).toEqual([weekly, voiceTopping]);

  await openCart();
  await page.getByText(texts['roduz.basket.change'].id, { exact: true }).click();
  await tap(app, `BasketLine-addon-${voiceTopping}`);
  await page.getByText(texts['roduz.basket.footer'].id).click();
  await tap(app, `RoduzToppingBtn${topping}`);
  await goOn(app, 'PAYMENTIJOIN');
  expect(orderedIds(backend)).toEqual([weekly, topping]);

  await editPackage();
  await tap(app, 'BannerFlash_id');
  await page.getByTestId('KuotaFlash_id').filter({ hasText: 'Kilat Bulanan' }).click();
  await expect.poll(() => orderedIds(backend)).toEqual([topping, salePackage]);

  await editPackage();
  await tap(app, 'ListDataid');
  await tap(app, `RoduzPackageBtn${monthly}`);
  await app.expectStack('DASHBOARDIJOIN', 'PAYMENTIJOIN');
  expect(orderedIds(backend)).toEqual([monthly, topping]);
});

test('the toppings come with a placeholder for the offers nearby', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.registered, located);
  const release = backend.hold('getLboCampaignRoduz');
  await app.go('CHOOSEADDON');
  await expect.poll(() => backend.requests('getLboCampaignRoduz').length).toBe(1);
  await expect(page.getByTestId('LboSection')).toHaveCount(0);
  release();
  await expect(page.getByTestId(/^LboCampaign/).first()).toBeVisible();
});

test('a mocked position is told once the invitation has been read', async ({ app, page }) => {
  await app.start({ ...located, position: { mocked: true } });
  await app.dispatch('getReferralContent');
  await app.dispatch('setReferralCode', 'SARI851');
  await app.go('CHOOSEPACKAGE');
  await expect.poll(async () => (await app.state()).lbo.currentLocation.mocked).toBe(true);
  await expect(page.getByTestId('popup')).toBeHidden();
  await page.getByText('Lanjut', { exact: true }).click();
  await expect
    .poll(async () => (await app.state()).popup)
    .toMatchObject({ isShow: true, title: 'lbo.mockedPopup.title' });
});
