import { Status } from '../../sandbox/features/simRequest/state';
import { demoNumbers } from '../../sandbox/kit';
import type { AppPlace, Fixtures, Places } from '../support/places';
import { requestOf } from '../support/simRequest';
import { allowMeter, meterAllowed, mobileLine } from '../support/speedTest';
import { demoTickets, selectTicket } from '../support/tickets';

const ticket = (wanted: Parameters<typeof selectTicket>[1]): AppPlace => ({
  route: 'TICKETDETAIL',
  before: ({ app }) => selectTicket(app, wanted),
  shows: 'TicketAction',
});

const loadSteps = ({ app }: Fixtures) => app.dispatch('getSpeedTestContent');

const check = (setup: AppPlace['setup'], shows: string): AppPlace => ({
  route: 'SPEEDTESTPROCESS',
  setup,
  async before(fixtures) {
    await loadSteps(fixtures);
    await fixtures.app.go('SPEEDTESTPROCESS');
    if (setup && 'permissions' in setup) await allowMeter(fixtures.app);
  },
  open: ({ page }) => page.getByTestId('CheckNetwork').click(),
  shows,
});

export const places: Places = {
  cards: { gallery: 'reports', isLong: true },
  tickets: { route: 'TICKETLIST', shows: `Ticket${demoTickets.alone}` },
  noTickets: { route: 'TICKETLIST', as: demoNumbers.friend, shows: 'NoTickets' },
  ticket: { ...ticket(demoTickets.withPurchase), isLong: true },
  ticketAlone: ticket(demoTickets.alone),
  ticketSolved: ticket(demoTickets.solved),
  ticketSim: {
    ...ticket('simRequest'),
    prepare({ backend }) {
      requestOf(backend).status = Status.inReview;
    },
    silence: 'the status is asked for again by its button',
  },
  rating: {
    route: 'RATINGQRV',
    async before({ app, page }) {
      await selectTicket(app, demoTickets.solved);
      await app.go('TICKETDETAIL');
      await page.getByTestId('TicketAction').waitFor();
    },
    open: ({ page }) => page.getByTestId('TicketAction').click(),
    shows: ({ page }) => page.getByTestId('webView').contentFrame().getByRole('button'),
  },
  networkFirst: { route: 'SPEEDTEST', before: loadSteps, shows: 'StillTrouble' },
  networkSecond: { route: 'SPEEDTESTPROCESS', before: loadSteps, shows: 'CheckNetwork' },
  networkWifi: check({}, 'popup'),
  networkAccess: check(mobileLine, 'SpeedTestAccess'),
  networkRunning: check({ ...meterAllowed, networkMeter: { answers: { getOnClickOcm: 'begun' } } }, 'SpeedTestRunning'),
  networkResult: { ...check(meterAllowed, 'SpeedTestResult'), isLong: true },
  networkPoor: {
    ...check(
      { ...meterAllowed, networkMeter: { values: { mShooterMinLatency: 240, mShooterMaxThp: 300 } } },
      'SpeedTestResult',
    ),
    isLong: true,
  },
  monitoring: { route: 'NETWORKMENU', before: ({ app }) => app.dispatch('getInfoNetworkPage'), shows: 'NetworkTerms' },
  feedback: { route: 'FEEDBACK', shows: 'SendFeedback', isLong: true },
  feedbackTopics: {
    route: 'FEEDBACK',
    before: ({ app }) => app.go('FEEDBACK'),
    open: ({ page }) => page.getByTestId('FeedbackCategory').click(),
    shows: 'FeedbackCategory0',
  },
  feedbackThanks: { route: 'FEEDBACKCONFIRMATION', shows: 'screen-FeedbackConfirmation' },
};
