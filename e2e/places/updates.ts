import { holdOrder } from '../../sandbox/features/orders/held';
import type { Fixtures, Places } from '../support/places';

const tab = { route: 'THELATEST', host: 'DASHBOARD' } as const;
const guestTab = { route: 'THELATESTGUEST', host: 'DASHBOARDGUEST' } as const;
const firstVisit = { setup: { isFirstVisit: true } };

async function chooseCampaign({ app, page }: Fixtures) {
  await page.getByTestId('UpdatesInsights').waitFor();
  const { insightLatest } = (await app.state()).dashboard;
  await app.dispatch('setCampaignDetail', insightLatest.find(card => card.campaignDesc) ?? null);
}

export const places: Places = {
  tab: { ...tab, shows: 'UpdatesForYou', isLong: true },
  nearby: { ...tab, setup: { permissions: { location: 'granted' } }, shows: 'UpdatesForYou', isLong: true },
  unpaid: {
    ...tab,
    prepare: ({ backend }) => void holdOrder(backend.world, { state: 'pending' }),
    shows: 'UpdatesPendingPayment',
  },
  loading: {
    ...tab,
    before: ({ backend }) => void backend.hold('getDataUpdate'),
    shows: 'UpdatesLoading',
    excuse: 'its cards are still on the way',
    overnight: 'they are lost by then',
  },
  failed: {
    ...tab,
    prepare: ({ backend }) => void backend.fail('getDataUpdate', { body: { status: 0 } }),
    shows: 'LoadLost',
    isLong: true,
  },
  whatsNew: { ...tab, ...firstVisit, shows: 'whatsNew' },
  guest: {
    ...guestTab,
    as: 'guest',
    shows: 'UpdatesInsights',
    isLong: true,
    excuse: 'a guest has neither quota nor credit',
  },
  tour: { ...guestTab, ...firstVisit, as: 'nobody', shows: 'tooltip', excuse: 'a guest has neither quota nor credit' },
  campaign: { route: 'CAMPAIGNDETAIL', before: chooseCampaign, shows: 'CampaignContinue' },
  campaignPage: {
    route: 'CAMPAIGNWEBVIEW',
    before: chooseCampaign,
    shows: ({ page }) => page.getByTestId('screen-CampaignWebView').frameLocator('iframe').getByRole('heading'),
  },
};
