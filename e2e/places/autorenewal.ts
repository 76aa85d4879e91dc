import { demoNumbers } from '../../sandbox/demoAccounts';
import { subscribe } from '../../sandbox/features/autorenewal/state';
import { demoProducts } from '../../sandbox/features/catalogue/products';
import type { AppPlace, Fixtures, Places } from '../support/places';

const hosted = { host: 'AUTORENEWALPACKAGES' } as const;
const packageId = demoProducts.monthly;

const line = (plan_type: string, plan_id: string) => ({ plan_type, plan_id, plan_name: '', plan_price: 0 });

function holdSubscriptions({ backend }: Fixtures) {
  const account = backend.accounts.get(demoNumbers.active);
  subscribe(account, { id: 1, bssOrderId: 'BSS1', items: [line('package', packageId)] }, 'dana');
  subscribe(account, { id: 2, bssOrderId: 'BSS2', items: [line('addon', '205')] }, 'pulsa');
}

async function openCatalogue({ app, page }: Fixtures, screen: string, shows: string) {
  await app.go('AUTORENEWALPACKAGES', { screen });
  await page.getByTestId(shows).waitFor();
}

const toppings = (fixtures: Fixtures) => openCatalogue(fixtures, 'AUTORENEWALSELECTTOPPING', 'AutorenewalCategories');

async function order(fixtures: Fixtures) {
  await openCatalogue(fixtures, 'AUTOREENEWALSELECTDATA', 'AutorenewalPackages');
  await fixtures.app.dispatch('setAutorenewalToDraft', { itemId: Number(packageId), price: 55_000 });
  await fixtures.app.dispatch('placeOrder', 'subscription');
}

const list: AppPlace = { route: 'AUTORENEWALSUBSCRIPTIONS', prepare: holdSubscriptions, shows: 'SubscriptionBSS2' };

export const places: Places = {
  packages: { ...hosted, route: 'AUTOREENEWALSELECTDATA', shows: `Buttontearing${packageId}` },
  package: {
    ...hosted,
    route: 'AUTOREENEWALSELECTDATA',
    before: fixtures => openCatalogue(fixtures, 'AUTOREENEWALSELECTDATA', 'AutorenewalPackages'),
    open: ({ page }) => page.getByTestId(`Buttontearing${packageId}`).click(),
    shows: 'ProductDetailPrimary',
  },
  toppings: { ...hosted, route: 'AUTORENEWALSELECTTOPPING', shows: 'AutorenewalCategories' },
  category: {
    ...hosted,
    route: 'AUTORENEWALSELECTTOPPING',
    before: toppings,
    open: ({ page }) => page.getByTestId('ToppingVideo').click(),
    shows: 'RoduzToppingBtn205',
  },
  topping: {
    route: 'AUTORENEWALPACKAGEDETAIL',
    async before(fixtures) {
      await toppings(fixtures);
      await fixtures.page.getByTestId('ToppingVideo').click();
    },
    open: ({ page }) => page.getByTestId('RoduzToppingBtn205').click(),
    shows: 'subscribe-button',
    isLong: true,
  },
  payment: { route: 'PAYMENTAUTORENEWAL', before: order, shows: 'category_payment non-tunai' },
  subscriptions: list,
  noSubscription: { route: 'AUTORENEWALSUBSCRIPTIONS', shows: 'NoSubscription', isLong: true },
  failedRenewal: { ...list, params: { notifType: 'package_not_available', quota: '15+GB' }, shows: 'popup' },
  cancelling: {
    ...list,
    route: 'AUTORENEWALCANCELSUBSCRIPTION',
    async before({ app, page }) {
      await app.go('AUTORENEWALSUBSCRIPTIONS');
      await page.getByTestId('SubscriptionBSS1').waitFor();
    },
    open: ({ page }) => page.getByTestId('SubscriptionBSS1').click(),
    shows: 'Unsubscribe',
  },
  menu: { route: 'SUBSCRIPTIONS', shows: 'AutoRnwlSbc', silence: 'the menu is on the phone' },
};
