import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { couriersOf } from '../sandbox/features/delivery/couriers';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoProducts } from './support/catalogue';
import { createOrder } from './support/orders';
import { answerPopup } from './support/presses';

const STREET = 'Jl. Tebet Timur Dalam No. 5';

const press = (page: Page, name: string) => page.getByTestId(name).click();
const name = (page: Page) => page.getByTestId('InputReceipientName');
const phone = (page: Page) => page.getByTestId('InputReceipientPhone');
const pinned = (page: Page) => page.getByTestId('PinnedAddress');
const openPhoneBook = (page: Page) => name(page).locator('../..').getByRole('button').click();

const answer = (page: Page, title: keyof typeof texts, button: keyof typeof texts = 'button.ok') =>
  answerPopup(page, texts[title].id, texts[button].id);

async function pickArea({ page, expectPage }: App, zipCode: string) {
  await press(page, 'InputKelurahan');
  await page.getByTestId('SearchArea').fill(zipCode);
  await page.keyboard.press('Enter');
  await press(page, `ZipCode${zipCode}`);
  await expectPage('DELIVERYSIM');
  await expect(page.getByTestId('SearchArea')).toHaveCount(0);
}

async function drag(page: Page, pixels: number) {
  await page.getByTestId('Map').hover({ position: { x: 60, y: 220 } });
  await page.mouse.down();
  await page.mouse.move(60 + pixels, 220, { steps: 3 });
  await page.mouse.up();
}

test('goods get a new address, a pin and a courier, and a moved pin asks for the courier again', async ({
  app,
  backend,
  page,
}) => {
  await app.signIn();
  await createOrder(app, [demoProducts.shirt], { noCourier: true });
  await app.go('VODAZOCHECKOUT');
  await press(page, 'AddAddress');
  await page.getByTestId('InputAddress').fill(STREET);
  await openPhoneBook(page);
  await page.getByText('Ayu Lestari').click();
  await expect(phone(page)).toHaveValue('081234567801');
  await expect(page.getByTestId('SaveAddress')).toBeDisabled();
  await pickArea(app, '12820');
  await expect(page.getByTestId('SaveAddress')).toBeEnabled();
  await phone(page).fill('0812');
  await expect(page.getByTestId('SaveAddress')).toBeDisabled();
  await phone(page).fill('081234567801');

  await press(page, 'PinLocation');
  await expect(pinned(page)).toContainText('Gambir');
  await pinned(page).click();
  await answer(page, 'popup.title.gosendInvalidZipCode', 'button.changeDeliveryPinPoint');
  await press(page, 'SearchPlace');
  await page.getByTestId('PlaceInput').fill('stasiun tebet');
  await press(page, 'PlaceSuggestion');
  await expect(pinned(page)).toContainText('Stasiun Tebet');
  expect(backend.requests('searchAddressGoogle').map(({ url }) => url)).toEqual([
    expect.stringContaining('input=stasiun+tebet&'),
  ]);
  await pinned(page).click();
  await page.getByTestId('SaveAddress').dblclick();
  await app.expectStack('DASHBOARD', 'VODAZOCHECKOUT');

  for (const step of ['CourierRow', 'Couriergosend-instant', 'ChooseCourier']) await press(page, step);
  await expect(page.getByTestId('CheckoutTotal')).toHaveText('Rp 119.000');
  expect(backend.requests('createOrder').at(-1)?.body.item).toMatchObject([
    {
      shipping_information: {
        shipping_type: 'gosend-instant',
        delivery_cost: 20_000,
        shipping_receiver_name: 'Ayu Lestari',
        shipping_receiver_number: '081234567801',
        shipping_receiver_address: STREET,
        shipping_receiver_zipcode: '12820',
        shipping_receiver_longlat: '-6.2281,106.8552',
      },
    },
  ]);

  await press(page, 'EditAddress');
  await expect(page.getByTestId('PinLocation')).toContainText('Stasiun Tebet');
  await pickArea(app, '10110');
  await press(page, 'PinLocation');
  await pinned(page).click();
  backend.fail('getLogisticList', { cutOff: 'before' });
  const release = backend.hold('getLogisticPrice');
  await press(page, 'SaveAddress');
  await press(page, 'CourierRow');
  await expect(page.getByTestId('CourierSheet')).not.toContainText(texts['popup.desc.noCourier'].id);
  release();
  await expect(page.getByTestId('Couriergosend-instant')).toContainText('Rp 30.000');
  await expect(page.getByTestId('ChooseCourier')).toBeDisabled();
});

test('a SIM request keeps what was typed through refusals, and orders at the price of its last pin', async ({
  app,
  backend,
  page,
}) => {
  const total = page.getByTestId('FooterTotal');
  await app.signIn(demoNumbers.paid, { permissions: { contacts: 'blocked', location: 'blocked' } });
  await app.go('DELIVERYSIM', { requestNewSIM: true });
  await name(page).fill('Intan Permata');
  await page.getByTestId('InputAddress').fill(STREET);
  await openPhoneBook(page);
  await answer(page, 'popup.title.unableGetContact');
  await press(page, 'CheckOutBtn');
  await answer(page, 'popup.title.pleaseInputPhoneNumberOnly');
  await expect(phone(page)).toBeFocused();
  await page.keyboard.insertText('+62 812-3456-789');

  await pickArea(app, '10110');
  await press(page, 'LogisticBtnjne-yes');
  await expect(total).toHaveText('Rp 13.000');
  await pickArea(app, '10110');
  await expect(total).toHaveText('Rp 0');
  await press(page, 'LogisticBtnjne-yes');
  await press(page, 'PinLocation');
  await answer(page, 'popup.title.deniedLocation', 'button.openSettings');

  await app.call('permissions.set', { location: 'granted' });
  couriersOf(backend.world).isInstantOff = true;
  await press(page, 'PinLocation');
  await pinned(page).click();
  await answer(page, 'popup.title.gosendExpiredTime', 'popup.button.changeDeliveryServices');
  await expect(total).toHaveText('Rp 13.000');

  couriersOf(backend.world).isInstantOff = false;
  const riders = (sameDay: string) => ({
    body: { status: 1, data: [{ GoSend: { Instant: { price: 'OF' }, 'Same Day': { price: sameDay } } }] },
  });
  backend.failOnce('getLogisticPrice', riders('NA'));
  await press(page, 'PinLocation');
  await pinned(page).click();
  await answer(page, 'popup.title.gosendNotAvailable');
  backend.failOnce('getLogisticPrice', riders('15000'));
  await pinned(page).click();
  await app.expectPage('DELIVERYSIM');
  await press(page, 'CheckOutBtn');
  await answer(page, 'popup.title.noDeliverySelected');
  await press(page, 'LogisticBtngosend-sameday');
  await page.getByTestId('InputAddress').fill('Jl. Tebet Blok A-4');
  await press(page, 'CheckOutBtn');
  await answer(page, 'popup.title.pleaseInputAddress', 'button.inputAddress');
  await expect(page.getByTestId('InputAddress')).toBeFocused();
  await page.getByTestId('InputAddress').fill(STREET);
  await page.getByTestId('CheckOutBtn').dblclick();
  await app.expectPage('PAYMENTREQSIM');
  expect(backend.requests('createOrderNewSIM').map(({ body }) => body)).toMatchObject([
    {
      payment_amount: 15_000,
      shipping_receiver_name: 'Intan Permata',
      shipping_receiver_number: '08123456789',
      shipping_receiver_address: STREET,
      shipping_receiver_longlat: '-6.1754,106.8272',
    },
  ]);
});

test('couriers that did not come are asked for again, and an area without any says so', async ({
  app,
  backend,
  page,
}) => {
  const lift = backend.fail('getLogisticList', { cutOff: 'before' });
  await app.signIn(demoNumbers.paid);
  await app.go('DELIVERYSIM', { requestNewSIM: true });
  await pickArea(app, '12820');
  await answer(page, 'popup.title.default');
  lift();
  await page.getByTestId('LoadLost').getByRole('button').click();
  await expect(page.getByTestId('LogisticBtnjne-reg')).toBeVisible();

  backend.failOnce('getLogisticPrice', { body: { status: 1, data: [null, { JNE: { REG: { price: 'NA' } } }] } });
  await pickArea(app, '10110');
  await expect(page.getByText(texts['popup.desc.noCourier'].id)).toBeVisible();
});

test('the map stays at the stored pin, and a dragged one outlasts a late address', async ({ app, backend, page }) => {
  await app.signIn(undefined, { permissions: { location: 'granted' } });
  await app.dispatch('setLocDelivery', { zipCode: '12820', latlong: '-6.2281,106.8552' });
  const release = backend.hold('getAddressFromLatLng');
  await app.go('DELIVERYMAPGOSEND', { isChangeProfileAddress: true });
  await drag(page, 100);
  await expect(pinned(page)).toContainText('Tebet Raya');
  release();
  await drag(page, 2);
  await pinned(page).click();
  await app.expectStack('DASHBOARD');

  expect(backend.requests('getAddressFromLatLng').map(({ query }) => query.latlng)).toEqual([
    '-6.2281,106.8552',
    '-6.2281,106.8542',
  ]);
  expect((await app.state()).location.delivery.latlong).toBe('-6.2281,106.8542');
});

test('indoors a place is found by its name, and its postal code by its spot', async ({ app, backend, page }) => {
  await app.signIn(undefined, { position: { failure: 'timeout' } });
  await app.go('DELIVERYSIM', { isChangeProfileAddress: true });
  await pickArea(app, '12820');
  await press(page, 'PinLocation');
  await expect(pinned(page)).toContainText(texts['button.delivery.positionNotFound'].id);
  await expect(page.getByTestId('popup')).toBeHidden();

  const place = { geometry: { location: { lat: -6.2281, lng: 106.8552 } }, address_components: [] };
  backend.failOnce('getAddressDetail', { body: { status: 'OK', result: place } });
  await press(page, 'SearchPlace');
  await page.getByTestId('PlaceInput').fill('stasiun tebet');
  await press(page, 'PlaceSuggestion');
  await expect(pinned(page)).toContainText('Stasiun Tebet');
  await pinned(page).click();
  await app.expectPage('DELIVERYSIM');
  await expect(page.getByTestId('PinLocation')).toContainText('Stasiun Tebet');
});

test('what an address needs is asked for again when it was lost', async ({ app, backend, page }) => {
  const lost = page.getByTestId('LoadLost').filter({ visible: true });
  const retry = () => lost.getByRole('button').click();
  await app.signIn();
  backend.fail('getLogisticList', { cutOff: 'before' });
  const findCities = backend.fail('getAllowedCities', { cutOff: 'before' });
  await app.go('DELIVERYSIM', { isChangeProfileAddress: true });
  await press(page, 'InputKelurahan');
  await lost.waitFor();
  findCities();
  await lost.click();
  await expect(page.getByTestId('AreaNote')).toContainText('Bandung');
  await page.getByTestId('SearchArea').fill('12820');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('ZipCode12820')).toBeVisible();
  const findAreas = backend.fail('getZipCodeList', { cutOff: 'before' });
  await page.getByTestId('SearchArea').fill('bandung');
  await page.keyboard.press('Enter');
  await answer(page, 'popup.title.default');
  await expect(page.getByTestId('AreaNote')).toHaveCount(0);
  findAreas();
  await press(page, 'ZipCode12820');

  const findAddress = backend.fail('getAddressFromLatLng', { cutOff: 'before' });
  await press(page, 'PinLocation');
  await answer(page, 'popup.title.default');
  const findPlaces = backend.fail('searchAddressGoogle', { cutOff: 'before' });
  await press(page, 'SearchPlace');
  await page.getByTestId('PlaceInput').fill('stasiun tebet');
  await lost.waitFor();
  await expect(page.getByTestId('popup')).toBeHidden();
  findPlaces();
  await retry();
  await expect(page.getByTestId('PlaceSuggestion').first()).toBeVisible();
  await app.pressBack();
  findAddress();
  await pinned(page).click();
  await expect(pinned(page)).toContainText('Gambir');
});

for (const [route, field, search, row] of [
  ['SEARCHADDRESS', 'SearchArea', 'getZipCodeList', 'ZipCode12820'],
  ['SEARCHADDRESSGOSEND', 'PlaceInput', 'searchAddressGoogle', 'PlaceSuggestion'],
] as const) {
  test(`${route} ends its search though another page has lain above`, async ({ app, backend, page }) => {
    await app.signIn();
    await app.go(route);
    const release = backend.hold(search);
    await page.getByTestId(field).fill('tebet');
    await page.keyboard.press('Enter');
    await expect.poll(() => backend.requests(search).length).toBe(1);
    await app.go('TICKETLIST');
    release();
    await app.pressBack();
    await expect(page.getByTestId(row).first()).toBeVisible();
  });
}

test('on iOS the recipient comes from our own list, also the same one twice, or a new one', async ({ app, page }) => {
  await app.signIn(undefined, { platform: 'ios' });
  await app.go('DELIVERYSIM', { isChangeProfileAddress: true });
  for (const [search, found, number] of [
    ['DEWI', 'Dewi Anggraini', '085711223344'],
    ['8571122', 'Dewi Anggraini', '085711223344'],
    ['sinta', 'Sinta', '081311112222'],
  ]) {
    await phone(page).fill('08');
    await openPhoneBook(page);
    await page.getByTestId('SearchContact').fill(search);
    await expect(page.getByTestId('Contacts').getByRole('button')).toHaveCount(1);
    await page.getByText(found).click();
    await expect(phone(page)).toHaveValue(number);
    await expect(name(page)).toHaveValue(found);
    await expect(page.getByTestId('Contacts')).toHaveCount(0);
    await app.call('contacts.add', 'Sinta', '0813 1111 2222');
  }
});
