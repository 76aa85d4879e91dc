import { expect } from '@playwright/test';
import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import { holdOrder, type HeldOrder } from '../../sandbox/features/orders/held';
import { Status } from '../../sandbox/features/simRequest/state';
import type { AppPlace, Fixtures, Places } from '../support/places';
import { DEMO_SERIAL, requestOf } from '../support/simRequest';

// From the profile on, so that a granted request raises no popup on the dashboard.
const at =
  (status: number, besides: object = {}) =>
  async ({ app, backend }: Fixtures) => {
    await app.go('PROFILE');
    Object.assign(requestOf(backend), { status, ...besides });
    await app.dispatch('getStatusReqSimCard');
  };

// The back key leads as far as the suspension's popup, and does not close that.
const checkStatus = ({ app, page, text }: Fixtures) =>
  expect(async () => {
    await app.pressBack();
    await page.getByText(text('requestSimCard.button.checkStatus')).click({ timeout: 1500 });
  }).toPass({ intervals: [100], timeout: 30_000 });

const silence = 'the page before has loaded the status';

const statusPage = (status: number, besides?: object): AppPlace => ({
  route: 'STATUSREQUEST',
  before: at(status, besides),
  silence,
  overnight: 'it says that the status is old',
  shows: `SimRequestStatus${status}`,
});

function holdPaidOrder({ backend }: Fixtures, held?: HeldOrder) {
  appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false;
  holdOrder(backend.world, { kind: 'simRequest', state: 'paid', ...held });
}

const newcomersResult = (by: HeldOrder['by'], shows: string): AppPlace => ({
  route: 'PAYMENTCONFIRMATION',
  as: demoNumbers.simReplaced,
  prepare: fixtures => holdPaidOrder(fixtures, { as: demoNumbers.simReplaced, by }),
  shows,
});

export const places: Places = {
  start: statusPage(Status.none),
  awaitsCode: statusPage(Status.awaitsCode),
  overdue: statusPage(Status.inReview, { filedAt: Date.now() - 13 * 3_600_000 }),
  approved: statusPage(Status.approved),
  rejected: statusPage(Status.rejected, { comment: 'Foto KTP kamu buram, jadi NIK-nya gak terbaca.' }),
  withCourier: statusPage(Status.withCourier),
  noKtp: { route: 'CHANGESIMNOKTP', shows: 'screen-DontHaveKtp' },
  documents: { route: 'REQUESTDOCUMENT', shows: 'SendReSimBtn', isLong: true },
  guide: {
    route: 'REQUESTDOCUMENT',
    before: ({ app }) => app.go('REQUESTDOCUMENT'),
    open: ({ page }) => page.getByTestId('KtpBtnId').click(),
    shows: 'PhotoGuide',
  },
  code: { route: 'OTPREQUESTSIM', before: at(Status.awaitsCode), shows: 'CodeInput', silence },
  ticket: { route: 'SUCCESSVALIDATIONOTP', before: at(Status.inReview), shows: 'SimRequestTicket', silence },
  suspended: {
    route: 'DASHBOARD',
    open: ({ app }) => app.dispatch('setIsShowPopupSuspendReqSim', true),
    leave: checkStatus,
    shows: 'ModalSuspendUserReqSim',
  },
  serial: { route: 'REACTIVATION', shows: 'SerialNumberInput' },
  serialConfirmation: {
    route: 'REACTIVATION',
    async before({ app, page }) {
      await app.go('REACTIVATION');
      await page.getByTestId('SerialNumberInput').fill(DEMO_SERIAL);
    },
    open: ({ page, text }) =>
      page.getByRole('button', { name: text('requestSimCard.button.activation'), exact: true }).click(),
    shows: 'popup',
  },
  waiting: {
    route: 'REACTIVATIONPROCESS',
    before: at(Status.withCourier),
    shows: 'ReactivationPending',
    excuse: 'it asks again by itself',
  },
  reactivated: { route: 'REACTIVATIONPROCESS', shows: 'ReactivationDone', silence: 'it asks again by itself' },
  preActive: { route: 'SIMCARDPREACTIVE', as: demoNumbers.paidPickup, shows: 'screen-SimCardPreactive' },
  paid: {
    route: 'PAYMENTCONFIRMATION',
    prepare: holdPaidOrder,
    before: at(Status.withCourier),
    leave: checkStatus,
    shows: 'ReqSimActiveSuccessDelivery',
  },
  newcomersCourier: newcomersResult('courier', 'ReqSimPreActiveSuccessDelivery'),
  newcomersBooth: newcomersResult('booth', 'ReqSimPreActiveSuccessPayAtLocation'),
};
