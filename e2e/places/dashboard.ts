import { demoNumbers } from '../../sandbox/demoAccounts';
import { receiveCommunityLink } from '../support/community';
import type { Places } from '../support/places';

export const places: Places = {
  subscriber: { route: 'DASHBOARD', shows: 'screen-Dashboard' },
  joining: {
    route: 'DASHBOARDIJOIN',
    as: demoNumbers.registered,
    shows: 'screen-DashboardRoduz',
    silence: 'the account is known, and each press asks for what it needs',
  },
  guest: {
    route: 'DASHBOARDGUEST',
    as: 'guest',
    shows: 'screen-DashboardGuest',
    excuse: 'a guest has neither quota nor credit',
  },
  communityTerms: { route: 'DASHBOARD', open: ({ app }) => receiveCommunityLink(app), shows: 'CommunityTerms' },
};
