import { demoNumbers } from '../../sandbox/demoAccounts';
import { demoProducts, loadCatalogue } from '../support/catalogue';
import type { AppPlace, Fixtures, Places } from '../support/places';

const { monthly, promo, topping } = demoProducts;
const setup = { permissions: { location: 'granted' } };
const newcomer = { as: demoNumbers.registered, setup };
const tap = ({ page }: Fixtures, id: string) => page.getByTestId(id).click();

async function choosePackage({ app }: Fixtures) {
  await loadCatalogue(app, 'join');
  await app.dispatch('orderPackage', { data: { [monthly]: true }, price: 55_000 });
}

async function openAddOns(fixtures: Fixtures) {
  await choosePackage(fixtures);
  await fixtures.app.go('CHOOSEADDON');
  await tap(fixtures, `RoduzToppingBtn${topping}`);
}

const numberSheet = (name: string, shows: string) => ({
  gallery: 'numberSheets',
  open: (fixtures: Fixtures) => tap(fixtures, name),
  shows,
});

const sale: AppPlace = {
  route: 'CHOOSEFLASHSALE',
  ...newcomer,
  before: choosePackage,
  shows: 'FlashSaleCountdown',
  overnight: 'the sale is over',
};

export const places: Places = {
  packages: { route: 'CHOOSEPACKAGE', as: 'nobody', setup, shows: `RoduzPackageBtn${promo}`, isLong: true },
  morePackages: {
    route: 'CHOOSEPACKAGE',
    ...newcomer,
    before: ({ app }) => app.go('CHOOSEPACKAGE'),
    async open(fixtures) {
      await tap(fixtures, 'ListDataid');
      await fixtures.page.getByTestId(`RoduzPackageBtn${monthly}`).scrollIntoViewIfNeeded();
    },
    shows: `RoduzPackageBtn${monthly}`,
  },
  sale,
  saleToppings: { ...sale, params: { isTopping: true } },
  addOns: {
    route: 'CHOOSEADDON',
    ...newcomer,
    before: choosePackage,
    shows: 'RoduzCreditBtn25000',
    isLong: true,
    silence: 'what the visit before has loaded stays',
  },
  cart: {
    route: 'CHOOSEADDON',
    ...newcomer,
    before: openAddOns,
    open: fixtures => tap(fixtures, 'FooterCart'),
    shows: ({ page, text }) => page.getByText(text('roduz.basket.navbar')),
  },
  number: { route: 'CHOOSENUMBER', ...newcomer, shows: 'CreateNumberBtn' },
  numberSearch: {
    route: 'CHOOSENUMBER',
    ...newcomer,
    async before(fixtures) {
      await fixtures.app.go('CHOOSENUMBER');
      await tap(fixtures, 'ChoosePreNumber1');
    },
    async open(fixtures) {
      await tap(fixtures, 'CreateNumberBtn');
      await fixtures.page.getByTestId('InputCustomNumber').fill('17');
    },
    shows: 'PickNumberSheet',
  },
  numberResults: numberSheet('results', 'NumberListSheet'),
  noNumber: numberSheet('notAvailable', 'NoNumberSheet'),
  noSearchLeft: numberSheet('limit', 'PickNumberSheet'),
};
