import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Places } from '../support/places';

const hub = { route: 'KTAINMENT', host: 'DASHBOARD' } as const;
const guestHub = { route: 'KTAINMENTGUEST', host: 'DASHBOARDGUEST', as: 'guest' } as const;

const NO_STAMPS = 'a guest has no stamps';

export const places: Places = {
  member: {
    ...hub,
    prepare: ({ backend }) => (backend.accounts.get(demoNumbers.active).is_join_vanilla = true),
    shows: 'Game-star',
    isLong: true,
  },
  guest: { ...guestHub, shows: 'Game-star', isLong: true, excuse: NO_STAMPS },
  play: { route: 'ENTERTAINMENT', host: 'KTAINMENTDETAIL', shows: 'MiniGame', isLong: true },
  guestPlay: {
    route: 'ENTERTAINMENTGUEST',
    host: 'KTAINMENTDETAILGUEST',
    as: 'guest',
    shows: 'MiniGame',
    isLong: true,
  },
  tour: { ...hub, setup: { isFirstVisit: true }, shows: 'tooltip' },
  guestTour: { ...guestHub, setup: { isFirstVisit: true }, shows: 'tooltip', excuse: NO_STAMPS },
};
