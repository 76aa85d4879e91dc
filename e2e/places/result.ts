import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import type { HeldOrder } from '../../sandbox/features/orders/held';
import { ordersOf } from '../../sandbox/features/orders/state';
import { selectHeldOrder } from '../support/orders';
import type { AppPlace, Fixtures, Places } from '../support/places';

const result = (shows: string, held: HeldOrder): AppPlace => ({
  route: 'PAYMENTCONFIRMATION',
  as: held.kind === 'join' ? demoNumbers.registered : demoNumbers.active,
  prepare: ({ backend }) => (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = shows === 'SurveyText'),
  before: ({ app, backend }) => selectHeldOrder(app, backend, held),
  shows,
});

const pending = (page: string, method: HeldOrder['method'], held?: HeldOrder) =>
  result(`PaymentPending${page}`, { state: 'pending', method, ...held });

const joined = (page: string, by: HeldOrder['by']) =>
  result(`PaymentSuccess${page}`, { kind: 'join', state: 'paid', by });

/** The page is there before the last step, which runs while calls fail. */
const onPage = (
  place: AppPlace,
  ready: (fixtures: Fixtures) => Promise<unknown>,
  open: AppPlace['open'],
): AppPlace => ({
  ...place,
  async before(fixtures) {
    await place.before?.(fixtures);
    await fixtures.app.go('PAYMENTCONFIRMATION');
    await ready(fixtures);
  },
  open,
});

export const places: Places = {
  virtualAccount: pending('VirtualAccount', 'vabca'),
  jenius: pending('Jenius', 'jenius'),
  dana: pending('Dana', 'dana'),
  alfamart: pending('Alfamart', 'alfamart'),
  indomaret: pending('Indomaret', 'indomaret', { kind: 'join' }),
  outlet: pending('Outlet', 'outlet', { kind: 'join' }),
  retailink: pending('Retailink', 'retailink'),
  payAtBooth: pending('PayAtLocation', 'offline', { kind: 'join', by: 'booth' }),
  renewed: result('PaymentSuccessRenew', { state: 'paid', method: 'gopay' }),
  subscribed: result('PaymentSuccessRenew', { kind: 'autorenewal', state: 'paid', method: 'gopay' }),
  joined: joined('Join', 'courier'),
  boothPickup: joined('PayAtLocation', 'booth'),
  indomaretPickup: joined('PickUpIndomaret', 'indomaret'),
  alfamartPickup: joined('PickUpAlfamart', 'alfamart'),
  failed: result('PaymentFailed', { state: 'failed', method: 'ovo' }),
  jeniusOver: {
    ...onPage(
      result('PaymentFailed', { state: 'pending', method: 'jenius' }),
      ({ page }) => page.getByTestId('PaymentPendingJenius').waitFor(),
      async ({ app, backend }) => {
        await app.call('appState.set', 'background');
        for (const order of ordersOf(backend.accounts.get(demoNumbers.active))) order.expiresAt = 0;
        await app.call('appState.set', 'active');
      },
    ),
    silence: 'the payment stays on show, and is asked about again',
  },
  otpInvitation: result('ModalFirstTimeOTP', { state: 'paid', method: 'pulsa' }),
  changeMethod: onPage(
    result('ModalChangePaymentMethod', { kind: 'join', state: 'pending' }),
    ({ page }) => page.getByTestId('AccountNumber').waitFor(),
    ({ page, text }) => page.getByText(text('changePaymentMethod.button')).click(),
  ),
  survey: {
    ...onPage(
      result('SurveyText', { state: 'paid' }),
      ({ page }) => page.getByRole('radio', { name: '9' }).click(),
      ({ page }) => page.getByRole('radio').last().click(),
    ),
    leave: ({ page }) => page.getByTestId('CloseSurvey').click(),
  },
  surveyPage: { route: 'SURVEY', shows: 'webView' },
  howToPay: { route: 'PAYMENTINSTRUCTION', params: { bank: 'vabca' }, shows: 'GuideSteps' },
  howToPickUpAlfamart: { route: 'PICKUPINSTRUCTIONALFAMART', shows: 'GuideSteps' },
  howToPickUpIndomaret: { route: 'PICKUPINSTRUCTIONINDOMARET', shows: 'GuideSteps' },
};
