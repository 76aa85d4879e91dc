import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Places } from '../support/places';

const plan = { route: 'USAGEPLAN', host: 'DASHBOARD' } as const;
const log = { route: 'LASTUSAGEACTIVITY', host: 'LASTACTIVITY' } as const;
const guest = {
  route: 'USAGEPLANGUEST',
  host: 'DASHBOARDGUEST',
  as: 'guest',
  excuse: 'a guest has neither quota nor credit',
} as const;

export const places: Places = {
  plan: { ...plan, shows: 'LastTransactions', isLong: true },
  guest: { ...guest, shows: 'Recommendations', isLong: true },
  tour: {
    ...guest,
    setup: { isFirstVisit: true },
    prepare: ({ page }) => page.addInitScript(() => localStorage.setItem('coachmark_guest_updates', 'true')),
    shows: ({ page, text }) => page.getByRole('button', { name: text('coachmark.labels.next') }),
    overnight: 'the tour begins late',
  },
  data: { route: 'DETAILDATA', host: 'DETAILUSAGEPLAN', shows: 'QuotaPlan-106' },
  toppings: { route: 'DETAILTOPPING', host: 'DETAILUSAGEPLAN', shows: 'QuotaPlan-205' },
  noMinutes: {
    route: 'DETAILVOICE',
    host: 'DETAILUSAGEPLAN',
    as: demoNumbers.friend,
    shows: 'EmptyQuota-voice',
    excuse: 'this subscriber has no minutes',
  },
  log: { ...log, shows: 'UsageRow' },
  emptyLog: { ...log, as: demoNumbers.friend, shows: 'UsageEmpty' },
  cards: { gallery: 'cardsQuota', isLong: true },
};
