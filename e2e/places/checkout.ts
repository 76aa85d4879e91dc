import { demoVouchers } from '../../sandbox/features/orders/vouchers';
import { demoProducts, demoVariants } from '../support/catalogue';
import { createOrder, type Extras } from '../support/orders';
import type { AppPlace, Fixtures, Places } from '../support/places';

const { shirt, monthly, salePackage, soldOutSalePackage, saleTopping, topping, credit } = demoProducts;

const checkout = (ids: string[], extras?: Extras): AppPlace => ({
  route: 'VODAZOCHECKOUT',
  before: ({ app }) => createOrder(app, ids, extras),
  shows: 'CheckoutSummary',
  isLong: true,
});

/** The checkout is loaded, and the last step presses pay. */
const paying = (ids: string[], extras?: Extras): AppPlace => ({
  ...checkout(ids, extras),
  async before({ app, page }: Fixtures) {
    await createOrder(app, ids, extras);
    await app.go('VODAZOCHECKOUT');
    await page.getByTestId('CheckoutMethod').waitFor();
  },
  open: ({ page }) => page.getByTestId('BtnPayment').click(),
});

export const places: Places = {
  plans: checkout([salePackage, topping], { voucher: demoVouchers.fixed }),
  editing: { ...checkout([shirt, monthly, credit]), params: { isEdit: true }, shows: 'BtnAdd-package' },
  noAddress: checkout([shirt, monthly], { noCourier: true }),
  goodsSoldOut: {
    ...paying([shirt, monthly], { variant: demoVariants.soldOutShirt }),
    shows: `BtnRemove-nontelco-${shirt}`,
  },
  confirmation: { ...paying([soldOutSalePackage, saleTopping]), shows: 'popup', isLong: false },
  noOrder: { route: 'VODAZOCHECKOUT', shows: 'CheckoutFailure' },
};
