import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Places } from '../support/places';

export const places: Places = {
  status: { route: 'LOYALTYSTATUS', shows: 'Reward7101', isLong: true },
  tiers: { route: 'MEMBERSHIPSTATUS', shows: 'TierTitle', isLong: true },
  lockedTier: {
    route: 'MEMBERSHIPSTATUS',
    as: demoNumbers.friend,
    async before({ app, page }) {
      await app.go('MEMBERSHIPSTATUS');
      await page.getByTestId('TierTitle').waitFor();
    },
    open: ({ page }) => page.getByTestId('TierNext').click(),
    shows: ({ page }) => page.getByTestId('TierStatus').getByText('201 kCoin'),
  },
  guestTiers: { route: 'MEMBERSHIPSTATUSGUEST', as: 'guest', shows: 'TierTitle', isLong: true },
  history: { route: 'KCOINHISTORY', shows: 'KcoinEntry' },
  noHistory: {
    route: 'KCOINHISTORY',
    as: demoNumbers.friend,
    shows: 'KcoinHistoryEmpty',
    excuse: 'the home page has loaded a balance of 0',
  },
  birthday: {
    route: 'KCOINHISTORY',
    async before({ app }) {
      await app.go('KCOINHISTORY');
      await app.dispatch('getRatingContent');
    },
    open: ({ app }) => app.dispatch('greetOnBirthday'),
    leave: ({ page }) => page.getByTestId('BirthdayBtn').click(),
    shows: 'BirthdayBtn',
  },
};
