import { expect } from '@playwright/test';
import type { AppPlace, Fixtures, Places } from '../support/places';
import { holdSubscription } from '../support/toppings';

const tab = { route: 'VODAZOTOPPING', host: 'TOPUPPAGE' } as const;

const tapping =
  (...ids: string[]) =>
  async ({ page }: Fixtures) => {
    for (const id of ids) await page.getByTestId(id).filter({ visible: true }).last().click();
  };

async function openTab({ app, page }: Fixtures) {
  await app.go('TOPUPPAGE', { screen: 'VODAZOTOPPING' });
  await page.getByTestId('FavouriteToppings').waitFor();
  // The other tabs are drawn later, and load only then.
  await expect.poll(async () => Object.keys((await app.state()).products.creditData)).not.toEqual([]);
}

const onTab = (shows: string, ...taps: string[]): AppPlace => ({
  ...tab,
  before: openTab,
  open: tapping(...taps),
  shows,
});

export const places: Places = {
  tab: {
    ...tab,
    before: ({ app }) => app.dispatch('getCampaignFlashSale', { path: 'vodazo' }),
    shows: 'FavouriteToppings',
    isLong: true,
  },
  category: onTab('FooterTotal', 'Toppingvideo', 'RoduzToppingBtn205'),
  destinations: onTab('DestinationPicker', 'Toppingroaming'),
  subscribed: {
    ...onTab('NetflixNotice', 'Toppingnetflix'),
    prepare: ({ backend }) => holdSubscription(backend, 'netflix'),
    before: fixtures => fixtures.app.dispatch('getPlanRemaining').then(() => openTab(fixtures)),
  },
  all: { route: 'PERSONALIZETOPPING', before: openTab, shows: 'MyToppings' },
  editing: { route: 'PERSONALIZETOPPING', params: { autoEdit: true }, before: openTab, shows: 'FavouriteCount' },
};
