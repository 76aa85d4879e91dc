import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoAddress } from '../../sandbox/features/orders/held';
import { orderWithNumber } from '../support/joining';
import { selectHeldOrder } from '../support/orders';
import type { Fixtures, Places } from '../support/places';

const joining = { as: demoNumbers.registered, before: ({ app }: Fixtures) => orderWithNumber(app) };
const request = { route: 'PICKUP', as: demoNumbers.paid, params: { requestNewSIM: true } } as const;

const afterPressing = (...steps: string[]) => ({
  ...request,
  async before({ app, page }: Fixtures) {
    await app.go('PICKUP', request.params);
    await page.getByTestId('OutletTH10110').waitFor();
    for (const step of steps.slice(0, -1)) await page.getByTestId(step).click();
  },
  open: ({ page }: Fixtures) => page.getByTestId(steps[steps.length - 1]).click(),
});

export const places: Places = {
  option: { ...joining, route: 'DELIVERYOPTION', shows: 'DeliveryId' },
  joinAddress: {
    ...joining,
    route: 'CHOOSEDELIVERY',
    params: { option: 'delivery' },
    shows: 'ChooseShipping',
    silence: 'the couriers are asked for again once there is an address',
  },
  joinCouriers: {
    ...joining,
    route: 'CHOOSEDELIVERY',
    async before({ app, page }) {
      await orderWithNumber(app);
      await app.go('CHOOSEDELIVERY', { option: 'delivery' });
      await page.getByTestId('DeliveryForm').waitFor();
      await app.dispatch('setLocDelivery', { ...demoAddress, paymentCondition: { 'jne-reg': 'free' } });
      await page.getByTestId('LogisticBtngosend-instant').click();
    },
    open: ({ page }) => page.getByTestId('InputReceipientName').fill('Sari Wulandari'),
    shows: 'LogisticBtngosend-instant',
    isLong: true,
    excuse: 'one of the couriers costs nothing',
  },
  joinOutlets: { ...joining, route: 'CHOOSEDELIVERY', params: { option: 'pickup' }, shows: 'OutletTH10110' },
  outlets: { ...request, shows: 'OutletTH10110' },
  filter: { ...afterPressing('FilterPickupBtn'), shows: 'BtnCtnFilterpickup' },
  map: { ...afterPressing('Outlet101'), shows: 'ShownOutlet' },
  agreement: { ...afterPressing('OutletTH10110', 'ContinueBtnPckp'), shows: 'PickupAgreement' },
  nowhereToPay: {
    route: 'PICKUP',
    params: { isPaymentConfirmation: true, isNearestOutlet: true },
    setup: { position: { latitude: -2.5, longitude: 140.7 } },
    before: ({ app, backend }) => selectHeldOrder(app, backend, { state: 'pending', method: 'outlet' }),
    shows: 'ChangePaymentIndomaretPckpOutlet',
  },
  coordinates: { gallery: 'outlets', open: ({ page }) => page.getByTestId('coordinates').click(), shows: 'LatLong' },
};
