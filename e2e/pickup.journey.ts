import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { outletsOf } from '../sandbox/features/pickup';
import { holdOrder } from '../sandbox/features/orders/held';
import { demoVouchers } from '../sandbox/features/orders/vouchers';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { demoProducts } from './support/catalogue';
import { fillDelivery, orderWithNumber, pickArea } from './support/joining';
import { tryAgain } from './support/loads';
import { selectHeldOrder } from './support/orders';
import { payAway, switchToKelvo } from './support/paying';
import { answerPopup, button } from './support/presses';

type Key = keyof typeof texts;

const press = (page: Page, name: string) => page.getByTestId(name).click();
const answer = (page: Page, title: Key, button: Key = 'button.ok') =>
  answerPopup(page, texts[title].id, texts[button].id);
const cards = (page: Page) => page.getByTestId('Outlets').getByTestId(/^Outlet(?!Placeholders)/);

test('a newcomer has the SIM sent, at the price of the last area and pin', async ({ app, backend, page }) => {
  const next = page.getByTestId('CheckOutBtn');
  await app.signIn(demoNumbers.registered);
  await orderWithNumber(app);
  await app.go('DELIVERYOPTION');
  await expect(page.getByTestId('JoinSummary')).toContainText('0851 7700 1234');
  await expect(page.getByTestId('JoinSummary')).toContainText(/\d GB \| 30 /);
  await page.getByTestId('DeliveryId').dblclick();
  await app.expectStack('DASHBOARDIJOIN', 'DELIVERYOPTION', 'CHOOSEDELIVERY');

  await fillDelivery(app);
  await press(page, 'WayTab-pickup');
  await press(page, 'WayTab-delivery');
  await expect(next).toBeEnabled();
  await pickArea(app, '10110');
  await expect(next).toBeDisabled();
  await press(page, 'LogisticBtnjne-yes');
  await press(page, 'PinLocation');
  await expect(page.getByTestId('PinnedAddress')).toContainText('Gambir');
  await press(page, 'PinnedAddress');
  await expect(page.getByTestId('LogisticBtngosend-sameday')).toBeVisible();
  await expect(next).toBeDisabled();

  await press(page, 'LogisticBtngosend-sameday');
  await next.dblclick();
  await app.expectPage('PAYMENTIJOIN');
  const [withNumber, ...sent] = backend.requests('createOrder').map(({ body }) => body);
  expect(sent).toMatchObject([
    {
      msisdn: '6285177001234',
      shipping_type: 'gosend-sameday',
      shipping_receiver_name: 'Sari Wulandari',
      shipping_receiver_address: 'Jl. Medan Merdeka No. 5',
      payment_amount: Number(withNumber.payment_amount) + 15_000,
    },
  ]);
});

test('an order that was left unpaid goes on from home, with its recipient, up to a late payment', async ({
  app,
  backend,
  page,
}) => {
  const next = page.getByTestId('CheckOutBtn').last();
  await app.signIn(demoNumbers.registered);
  await orderWithNumber(app);
  await app.go('CHOOSEDELIVERY', { option: 'delivery' });
  await fillDelivery(app);
  await next.click();
  await app.expectPage('PAYMENTIJOIN');
  await app.pressBack();
  await app.pressBack();
  await app.expectStack('DASHBOARDIJOIN');

  await button(page, texts['button.insight.pendingRegistration'].id).click();
  await app.expectPage('DELIVERYOPTION');
  await press(page, 'DeliveryId');
  await expect(page.getByTestId('InputReceipientName')).toHaveValue('Sari Wulandari');
  await expect(page.getByTestId('InputAddress')).toHaveValue('Jl. Medan Merdeka No. 5');
  await pickArea(app, '10110');
  await press(page, 'LogisticBtnjne-yes');
  await next.click();
  await app.expectPage('PAYMENTIJOIN');
  await page.getByTestId('PaymentMethods').getByText('GoPay').first().click();
  await next.click();
  await switchToKelvo(page);
  await app.go('DASHBOARDIJOIN');
  await app.expectStack('DASHBOARDIJOIN');
  await expect(page.getByTestId('PendingPayment')).toBeVisible();
  await payAway(backend);
  await app.leaveAndReturn();
  await expect(page.getByTestId('ActivateSIMCard')).toBeVisible();
});

test('a delivery can be ordered though the packages were lost with the page', async ({ app, backend, page }) => {
  holdOrder(backend.world, { kind: 'join', as: demoNumbers.ordered });
  const restore = backend.fail('getPredefinedpackages', { cutOff: 'before' });
  await app.signIn(demoNumbers.ordered);
  await page.getByText(texts['button.insight.pendingRegistration'].id).click();
  await press(page, 'DeliveryId');
  await fillDelivery(app);
  const next = page.getByTestId('CheckOutBtn').filter({ visible: true });
  await next.click();
  await answer(page, 'popup.title.default');
  restore();
  await next.click();
  await app.expectPage('PAYMENTIJOIN');
});

test('a topping added from the delivery page joins the order, and the form stays filled', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn(demoNumbers.registered);
  await orderWithNumber(app);
  await app.go('CHOOSEDELIVERY', { option: 'delivery' });
  await fillDelivery(app);
  await press(page, 'FooterCart');
  await page.getByText(texts['roduz.basket.footer'].id).click();
  await press(page, `RoduzToppingBtn${demoProducts.topping}`);
  const restore = backend.fail('getOrderDetail', { cutOff: 'before' });
  await page.getByTestId('CheckOutBtn').last().click();
  await app.expectStack('DASHBOARDIJOIN', 'CHOOSEDELIVERY');
  await page.getByTestId('LoadLost').waitFor();
  restore();
  await tryAgain(page.getByTestId('FooterCart'));
  await expect(page.getByTestId('CartCount')).toHaveText(['2']);
  await press(page, 'CheckOutBtn');
  await app.expectPage('PAYMENTIJOIN');
  const orders = backend
    .requests('createOrder')
    .map(({ body }) => [(body.item as unknown[]).length, body.shipping_type]);
  expect(orders).toEqual([
    [1, undefined],
    [2, undefined],
    [2, 'jne-yes'],
  ]);
});

test('an edited delivery is handed back, and outlasts the page', async ({ app, backend, page }) => {
  await app.signIn(demoNumbers.registered);
  await page.evaluate(
    `kelvo.navigation.AppRoutePush('CHOOSEDELIVERY', { option: 'delivery', isEdit: true, submitOrder: async () => { window.isHandedBack = true } })`,
  );
  await fillDelivery(app);
  await press(page, 'CheckOutBtn');
  await expect(page.getByTestId('DeliveryForm')).toHaveCount(0);
  expect(await page.evaluate('window.isHandedBack')).toBe(true);
  expect((await app.state()).order.draft.delivery?.logistic.type).toBe('jne-yes');
  expect(backend.requests('createOrder')).toEqual([]);
});

test('a newcomer finds a store sold out, and agrees to wait for another', async ({ app, backend, page }) => {
  outletsOf(backend.world).soldOut = ['KF10110'];
  await app.signIn(demoNumbers.registered);
  await orderWithNumber(app);
  await app.go('CHOOSEDELIVERY', { option: 'pickup' });
  await expect(cards(page).first()).toContainText('Servalo Gambir');
  const distance = await page.getByTestId('OutletTH10110').getByText(/\d m$/).innerText();

  await press(page, 'FilterPickupBtn');
  await press(page, 'filterPickup.preorder');
  await press(page, 'BtnCtnFilterpickup');
  await expect(page.getByTestId('Outlet101')).toHaveCount(0);
  await press(page, 'OutletKF10110');
  await press(page, 'ContinueBtnPckp');
  await expect(page.getByTestId('ContinueBtnAgrre')).toBeDisabled();
  await press(page, 'AgreePickup');
  await press(page, 'ContinueBtnAgrre');
  await answer(page, 'popup.title.outOfStock');
  await expect(page.getByTestId('OutletMap')).toHaveCount(0);
  await expect(page.getByTestId('OutletTH10110')).toContainText(distance);

  await app.dispatch('setOrder', { voucher: { data: { voucher_code: demoVouchers.fixed } } });
  backend.failOnce('voucherRemove', { cutOff: 'before' });
  await press(page, 'OutletTH10110');
  await press(page, 'ContinueBtnPckp');
  await page.getByTestId('ContinueBtnAgrre').dblclick();
  await app.expectPage('PAYMENTIJOIN');
  await answer(page, 'popup.title.voucherTakenOff');
  expect(backend.requests('postCreateOrderPickup').map(({ body }) => body)).toMatchObject([
    { store_code: 'KF10110', store_districtid: 3101 },
    { store_code: 'TH10110', shipping_type: 'indomaret-hub', store_sla: '2 hari' },
  ]);
});

test('a SIM that was ordered while the user went back is not ordered again', async ({ app, backend, page }) => {
  async function order() {
    await app.go('PICKUP', { requestNewSIM: true });
    await press(page, 'Outlet101');
    await press(page, 'ContinueBtnPckp');
    await answer(
      page,
      'requestSimCard.popup.mapConfirmation.title',
      'requestSimCard.popup.mapConfirmation.buttonConfirm',
    );
  }
  await app.signIn(demoNumbers.paid);
  const release = backend.hold('createOrderNewSIMPickUp');
  await order();
  await expect.poll(() => backend.requests('createOrderNewSIMPickUp')).toHaveLength(1);
  await app.call('navigation.AppGoBack');
  await app.expectStack('DASHBOARDIJOIN');
  release();
  await order();
  await app.expectPage('PAYMENTCONFIRMATION');
  expect(backend.requests('createOrderNewSIMPickUp')).toHaveLength(1);
});

test('the latest search counts, and nothing is "not found" while it runs', async ({ app, backend, page }) => {
  appSettingsOf(backend.world).switches.PICKUP_PARALLEL_LOAD = false;
  await app.signIn(demoNumbers.paid);
  const release = backend.hold('getPickupLocation');
  backend.failOnce('getPickupIndomaret', { body: { status: 0 } });
  backend.failOnce('getPickupAlfamart', { body: { status: 0 } });
  await app.go('PICKUP', { requestNewSIM: true });
  await expect.poll(async () => (await app.state()).pickup.alfamartList.isEmpty).toBe(true);
  await expect(page.getByTestId('OutletPlaceholders')).toBeVisible();

  await page.getByTestId('SearchPickup').fill('servalo dago');
  await page.keyboard.press('Enter');
  await expect(cards(page)).toHaveText([/Servalo Dago/]);
  release();
  await cards(page).click();
  await app.pressBack();
  await expect(page.getByTestId('OutletMap')).toHaveCount(0);
  await expect(cards(page)).toHaveText([/Servalo Dago/]);
});

test('places are there before the last list is, and those of a lost one can be asked for again', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn(demoNumbers.registered);
  await orderWithNumber(app);
  backend.failOnce('getPickupIndomaret', { cutOff: 'before' });
  const release = backend.hold('getPickupAlfamart');
  await app.go('CHOOSEDELIVERY');
  await expect(cards(page).first()).toBeVisible();
  await expect(page.getByTestId('OutletPlaceholders')).toBeVisible();
  release();
  await expect(cards(page).filter({ hasText: 'Indomaret' })).toHaveCount(0);
  await tryAgain(page);
  await expect(cards(page).filter({ hasText: 'Indomaret' }).first()).toBeVisible();
  await expect(page.getByTestId('LoadLost')).toBeHidden();
});

test('a refused position leads to the settings, and one that is not found back to the other way', async ({
  app,
  page,
}) => {
  await app.signIn(demoNumbers.paid, {
    permissions: { location: 'blocked' },
    position: { isEnabled: false, acceptsPrompt: false, failure: 'timeout' },
  });
  await app.go('DELIVERYOPTION', { requestNewSIM: true });
  await expect(page.getByTestId('JoinSummary')).toContainText('Mingguan Seru');
  await press(page, 'PickupId');
  await answer(page, 'popup.title.deniedLocation', 'button.openSettings');
  expect(await app.call('systemSettings.opened')).toEqual(['app']);
  await app.call('permissions.set', { location: 'granted' });
  await tryAgain(page);
  await answer(page, 'popup.title.deniedLocation', 'button.ok');
  await app.call('position.set', { isEnabled: true });
  await tryAgain(page);
  await answer(page, 'popup.title.locationNotFound', 'popup.button.otherMethod');
  await app.expectStack('DASHBOARDIJOIN', 'DELIVERYOPTION');
});

test('a new SIM is ordered to a booth that has one, once the place is confirmed', async ({ app, backend, page }) => {
  async function order() {
    await press(page, 'Outlet101');
    await press(page, 'ContinueBtnPckp');
    await expect(page.getByTestId('popup')).toContainText('Servalo Gambir');
    await answer(
      page,
      'requestSimCard.popup.mapConfirmation.title',
      'requestSimCard.popup.mapConfirmation.buttonConfirm',
    );
  }
  await app.signIn(demoNumbers.paid);
  await app.go('PICKUP', { requestNewSIM: true });
  outletsOf(backend.world).soldOut = ['101'];
  await order();
  await answer(page, 'popup.title.outOfStock');
  await expect(page.getByTestId('OutletMap')).toHaveCount(0);

  outletsOf(backend.world).soldOut = [];
  await order();
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(backend.requests('createOrderNewSIMPickUp').at(-1)?.body).toMatchObject({
    store_code: 101,
    payment_amount: 0,
  });
});

test('counters that did not come are told at once, not called missing, and come with another try', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn();
  await selectHeldOrder(app, backend, { state: 'pending', method: 'outlet' });
  await app.dispatch('getOrderDetail');
  backend.failOnce('getPickupLocation', { cutOff: 'before' });
  const release = backend.hold('getPickupAlfamart');
  await app.go('PICKUP', { isPaymentConfirmation: true });
  const notice = page.getByTestId('LoadLost');
  await expect(notice).toBeVisible();
  release();
  await app.pressBack();
  backend.failOnce('getPickupLocation', { cutOff: 'before' });
  await app.go('PICKUP', { isPaymentConfirmation: true, isNearestOutlet: true });
  await expect(notice).toBeVisible();
  await expect(page.getByTestId('ChangePaymentIndomaretPckpOutlet')).toBeHidden();
  await notice.getByRole('button').click();
  await expect(cards(page).first()).toBeVisible();
});

test('booths do not wait for the stores that are not shown beside them', async ({ app, backend, page }) => {
  await app.signIn(undefined, { position: { latitude: -2.5, longitude: 140.7 } });
  const release = backend.hold('getPickupIndomaret');
  await app.go('PICKUP', { isPaymentConfirmation: true });
  await expect(page.getByTestId('NoOutlets')).toBeVisible();
  await expect(page.getByTestId('OutletPlaceholders')).toBeHidden();
  release();
});

test('with no outlet to pay at, the payment moves to Indomaret', async ({ app, backend, page }) => {
  await app.signIn(undefined, { position: { latitude: -2.5, longitude: 140.7 } });
  const order = await selectHeldOrder(app, backend, { state: 'pending', method: 'outlet' });
  await app.dispatch('getOrderDetail');
  await app.go('PICKUP', { isPaymentConfirmation: true, isNearestOutlet: true });
  await page.getByTestId('ChangePaymentIndomaretPckpOutlet').waitFor();
  const newer = holdOrder(backend.world);
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=tracksimcard');
  await expect.poll(async () => (await app.state()).order.detail?.order_id).toBe(newer.orderId);
  await app.pressBack();
  await press(page, 'ChangePaymentIndomaretPckpOutlet');
  await answer(page, 'popup.title.changePaymentIndomaret', 'popup.button.sure');
  await app.expectStack('PAYMENTCONFIRMATION');
  expect(order.payments.at(-1)?.payment_type).toMatch(/indomaret/i);
});
