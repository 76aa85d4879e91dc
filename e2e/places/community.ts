import { demoNumbers } from '../../sandbox/demoAccounts';
import { openHub } from '../support/community';
import type { AppPlace, Fixtures, Places } from '../support/places';

const hub = { route: 'KELVOSPACE', host: 'KTAINMENTDETAIL' } as const;

const joined = (phone: string) => (fixtures: Fixtures) => (fixtures.backend.accounts.get(phone).is_join_vanilla = true);

const sheet = (button: string): Omit<AppPlace, 'shows'> => ({
  ...hub,
  prepare: joined(demoNumbers.active),
  async before({ app, page }) {
    await openHub(app);
    await page.getByTestId('SpaceLeaderboard').waitFor();
  },
  open: ({ page }) => page.getByTestId(button).click(),
});

export const places: Places = {
  hub: { ...hub, prepare: joined(demoNumbers.active), shows: 'SpaceLeaderboard', isLong: true },
  newcomer: { route: 'KELVOSPACE', as: demoNumbers.friend, prepare: joined(demoNumbers.friend), shows: 'Thread-101' },
  terms: {
    ...hub,
    shows: 'CommunityTerms',
    async leave({ app, page }) {
      const later = page.getByTestId('CommunityLater');
      await ((await later.isVisible()) ? later.click() : app.pressBack());
    },
  },
  badges: {
    ...sheet('SpaceBadgesInfo'),
    leave: ({ page }) => page.getByTestId('CommunityLater').click(),
    shows: 'CommunityInfo',
  },
  pages: { ...sheet('KtainmentMenu'), shows: 'space-2' },
  guest: {
    route: 'KELVOSPACEGUEST',
    host: 'KTAINMENTDETAILGUEST',
    as: 'guest',
    shows: 'Thread-201',
    isLong: true,
    excuse: 'a guest has no badges',
  },
  forum: {
    route: 'KELVOSPACEDETAIL',
    before: ({ app }) => app.dispatch('setSelectedUrl', `${app.origin}/forum/discussion/101`),
    shows: ({ page }) => page.frameLocator('iframe').getByRole('heading'),
  },
};
