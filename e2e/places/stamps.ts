import { demoNumbers } from '../../sandbox/demoAccounts';
import { stampRulesOf } from '../../sandbox/features/stamps/ledger';
import type { Fixtures, Places } from '../support/places';

const showMission = (popup: object) => (fixtures: Fixtures) => fixtures.app.dispatch('showPopupMission', popup);

const onTradeTab = async ({ app, page }: Fixtures) => {
  await app.go('KSTAMP');
  await page.getByTestId('Trade-backpack').waitFor();
};

export const places: Places = {
  trade: { route: 'REDEEMKSTAMP', host: 'KSTAMP', shows: 'Trade-backpack', isLong: true },
  missions: { route: 'DAILYMISSION', host: 'KSTAMP', shows: 'Mission-games', isLong: true },
  missionsDone: {
    route: 'DAILYMISSION',
    host: 'KSTAMP',
    prepare: ({ backend }) => (stampRulesOf(backend.world).dailyMax = 10),
    shows: 'Mission-games',
  },
  tradeSheet: {
    route: 'KSTAMP',
    as: demoNumbers.friend,
    before: onTradeTab,
    open: ({ page }) => page.getByTestId('Trade-headphones').click(),
    leave: ({ page }) => page.getByTestId('TradeCloseBtn').click(),
    shows: 'KstampTerms-insufficient',
    excuse: 'this subscriber has no stamps',
  },
  shortfall: {
    route: 'KSTAMP',
    as: demoNumbers.friend,
    async before({ app }) {
      await app.call('navigation.AppRouteNavigate', 'KSTAMP', { screen: 'DAILYMISSION' });
      await app.expectPage('DAILYMISSION');
    },
    open: ({ page }) => page.getByTestId('KstampTerms-terms').click(),
    shows: 'ShortfallBuyBtn',
    excuse: 'this subscriber has no stamps',
  },
  history: { route: 'KSTAMPHISTORY', before: ({ app }) => app.dispatch('getKstampProfile'), shows: 'KstampEntry' },
  noHistory: { route: 'KSTAMPHISTORY', as: demoNumbers.friend, shows: 'KstampHistoryEmpty' },
  earned: { route: 'KSTAMP', before: onTradeTab, open: showMission({ amountStamp: 20 }), shows: 'MissionAnimation' },
  missionDone: {
    route: 'KSTAMP',
    before: onTradeTab,
    open: showMission({ totalStamp: 1260, isMissionCompleted: true, selectedMission: { category: 'space' } }),
    shows: 'MissionDone',
  },
};
