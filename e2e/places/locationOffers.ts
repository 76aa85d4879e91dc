import { demoOffers } from '../../sandbox/features/locationOffers/campaigns';
import type { Fixtures, Places } from '../support/places';

const setup = { permissions: { location: 'granted' } };
const toppingTab = { route: 'VODAZOTOPPING', host: 'TOPUPPAGE', setup } as const;
const campaign = `LboCampaign${demoOffers.toppingCampaign}`;

async function openSheet({ app, page }: Fixtures) {
  await app.go('TOPUPPAGE', { screen: 'VODAZOTOPPING' });
  await page.getByTestId(campaign).click();
}

export const places: Places = {
  packages: { route: 'VODAZOPACKAGE', host: 'TOPUPPAGE', setup, shows: `LboPackage${demoOffers.package}` },
  toppings: { ...toppingTab, shows: campaign },
  sheet: {
    ...toppingTab,
    before: openSheet,
    open: ({ page }) => page.getByTestId(`RoduzToppingBtn${demoOffers.topping}`).click(),
    shows: ({ page }) => page.getByTestId('LboAddonSheet').getByTestId('FooterTotal'),
  },
  cards: { gallery: 'cardsOffers', isLong: true },
};
