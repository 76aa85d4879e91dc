import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoAddress } from '../../sandbox/features/orders/held';
import { demoProducts } from '../support/catalogue';
import { createOrder } from '../support/orders';
import type { Fixtures, Places } from '../support/places';

const pinned = {
  ...demoAddress,
  titleLatLong: 'Stasiun Tebet',
  addressLatLong: 'Tebet Timur, Jakarta Selatan, DKI Jakarta',
};
const request = { route: 'DELIVERYSIM', as: demoNumbers.paid, params: { requestNewSIM: true }, isLong: true } as const;

const contact = (givenName: string, familyName: string, number: string) => ({
  givenName,
  middleName: null,
  familyName,
  phoneNumbers: [{ number }],
});

const searching = (route: 'SEARCHADDRESS' | 'SEARCHADDRESSGOSEND', field: string, words: string, shows: string) => ({
  route,
  shows,
  async before({ app, page }: Fixtures) {
    await app.go(route);
    await page.getByTestId(field).waitFor();
  },
  async open({ page }: Fixtures) {
    await page.getByTestId(field).fill(words);
    await page.keyboard.press('Enter');
    // The search for a place waits for a pause in typing.
    const isOver = page.getByTestId(shows).or(page.getByTestId('LoadLost')).or(page.getByRole('dialog'));
    await isOver.first().waitFor();
  },
});

const address = { route: 'DELIVERYSIM', silence: 'the couriers only tell whether the place can be pinned' } as const;

export const places: Places = {
  newAddress: { ...address, params: { isChangeProfileAddress: true }, shows: 'SaveAddress' },
  savedAddress: {
    ...address,
    params: { isChangeProfileAddress: true, addressFromNavigate: pinned },
    shows: 'PinLocation',
  },
  courierSheet: {
    route: 'VODAZOCHECKOUT',
    async before({ app, page }) {
      await createOrder(app, [demoProducts.shirt]);
      await app.go('VODAZOCHECKOUT');
      await page.getByTestId('CourierRow').waitFor();
    },
    open: ({ page }) => page.getByTestId('CourierRow').click(),
    shows: 'Couriergosend-instant',
  },
  simRequest: { ...request, shows: 'LogisticPlaceholder', excuse: 'nothing has been chosen that costs anything' },
  couriers: {
    ...request,
    async before({ app, page }) {
      await app.go('DELIVERYSIM', request.params);
      await page.getByTestId('DeliveryForm').waitFor();
      await app.dispatch('setLocDelivery', { ...demoAddress, paymentCondition: { 'jne-reg': 'free' } });
      await page.getByTestId('LogisticBtngosend-instant').click();
    },
    open: ({ page }) => page.getByTestId('InputReceipientName').fill('Sari Wulandari'),
    shows: 'LogisticBtngosend-instant',
    excuse: 'one of the couriers costs nothing',
  },
  areaSearch: { route: 'SEARCHADDRESS', shows: ({ page }) => page.getByText('Bandung') },
  areas: searching('SEARCHADDRESS', 'SearchArea', 'jakarta', 'ZipCode12820'),
  map: { route: 'DELIVERYMAPGOSEND', shows: ({ page }) => page.getByText('Kec. Gambir') },
  placeSearch: searching('SEARCHADDRESSGOSEND', 'PlaceInput', 'stasiun', 'PlaceSuggestion'),
  contacts: {
    route: 'CONTACT',
    before: ({ app }) =>
      app.dispatch('setupContactList', [
        contact('Raka', 'Pratama', '0878 5566 7788'),
        contact('Ayu', 'Lestari', '+62 812-3456-7801'),
        contact('Dewi', 'Anggraini', '0857-1122-3344'),
      ]),
    shows: 'Contacts',
  },
};
