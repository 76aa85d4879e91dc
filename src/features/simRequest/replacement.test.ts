import { demoNumbers, startTestBackend } from '@test/backend';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { transformStatusRequestNewSim, type StatusAnswer } from '@/features/tickets/simRequestStatus';
import { AppRouteNavigate } from '@/navigation/reference';
import { setProfile } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { Failure } from '../../../sandbox/core/failures';
import { simRequestOf, Status } from '../../../sandbox/features/simRequest/state';
import { getStatusReqSimCard } from './actions';
import { canSend, documentsOf, type DocumentForm } from './documents/form';
import { openSimCardEntry } from './entry';
import { reactivate } from './reactivation/steps';
import { startRequest } from './status/exits';
import { isReviewOverdue } from './status/steps';

jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual<object>('@/navigation/reference'),
  AppRouteNavigate: jest.fn(),
}));

describe("the SIM card's entry", () => {
  const opened = () => (AppRouteNavigate as jest.Mock).mock.calls.map(([route]) => route);
  beforeEach(() => (AppRouteNavigate as jest.Mock).mockClear());

  it.each([
    [{ status: 1, status_code: 1 }, ['STATUSREQUEST']],
    [{ status: 1, status_code: 2 }, ['OTPREQUESTSIM']],
    [{ status: 1, status_code: 3 }, ['STATUSREQUEST']],
    [{ status: 1, status_code: 8 }, ['STATUSREQUEST']],
    [{ status: 1 }, 'failed'],
    [{ status: 2, message: 'not found' }, 'failed'],
  ])('answered %j opens %j', async (body, routes) => {
    const backend = await startTestBackend();
    await backend.signIn();
    backend.failOnce('checkStatusChangeSIM', { body });
    const ending = await store.dispatch(openSimCardEntry()).then(opened, () => 'failed');
    expect(ending).toEqual(routes);
  });

  it('asks for an e-mail first, and takes a newcomer to the first card', async () => {
    const backend = await startTestBackend();
    await backend.signIn(demoNumbers.paid);
    await store.dispatch(openSimCardEntry());
    store.dispatch(setProfile({ email: '' }));
    await store.dispatch(openSimCardEntry());
    expect(opened()).toEqual(['SIMCARDPREACTIVE']);
    expect(store.getState().setting.socmedBinding).toMatchObject({ isShowModal: true, content: 'requestsim' });
    expect(backend.requests('checkStatusChangeSIM')).toEqual([]);
  });

  it('asks for an e-mail before the papers too, as a link leads past the menu', async () => {
    await (await startTestBackend()).signIn();
    store.dispatch(setProfile({ email: '' }));
    await startRequest();
    expect(opened()).toEqual([]);
    expect(store.getState().setting.socmedBinding).toMatchObject({ isShowModal: true, content: 'requestsim' });
  });
});

describe('the documents', () => {
  const photos = { KTP: 'file:///ktp', SELFIE: 'file:///selfie', SIM: '' };
  const lost: DocumentForm = { NIK: '3174055708990003', invalidNIK: false, reason: 'lost_sim', agree: true, photos };

  it.each<[Partial<DocumentForm>, boolean]>([
    [{}, true],
    [{ reason: undefined }, false],
    [{ reason: 'broken_sim' }, false],
    [{ invalidNIK: true }, false],
    [{ NIK: '' }, false],
    [{ agree: false }, false],
    [{ photos: { ...photos, SELFIE: '' } }, false],
  ])('with %j can be sent: %s', (change, expected) => expect(canSend({ ...lost, ...change })).toBe(expected));

  it('of a lost card leave out a photo of the SIM taken earlier', () => {
    const parts = documentsOf(
      { ...lost, photos: { ...photos, SIM: 'file:///sim' } },
      { id: '7', email: 'a@example.com' },
    );
    expect(Object.keys(parts)).toEqual(['id_card_number', 'email', 'reason', 'id_card_image', 'id_card_selfie_image']);
  });
});

it.each([
  ['2024-03-07 08:00:00', '2024-03-07T12:59:00Z', false],
  ['2024-03-07 08:00:00', '2024-03-07T13:00:00Z', true],
  [undefined, '2024-03-07T13:00:00Z', false],
])("a ticket of %s on Jakarta's clock is overdue at %s: %s", (create_date, now, expected) => {
  const answer = { status_code: 3, reqLanguage: 'id', data: { ticket_data: { create_date } } } as StatusAnswer;
  expect(isReviewOverdue(transformStatusRequestNewSim(answer), Date.parse(now))).toBe(expected);
});

it('an accepted card ends the suspension, also when the status cannot be read afterwards', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.withCourier;
  await store.dispatch(getStatusReqSimCard());
  expect(isLineSuspended(store.getState())).toBe(true);

  backend.failOnce('checkStatusChangeSIM', { cutOff: 'before' });
  await expect(store.dispatch(reactivate('8962100012345678'))).resolves.toBe('accepted');
  expect(isLineSuspended(store.getState())).toBe(false);
});

it.each<[Failure, string]>([
  [{ cutOff: 'after' }, 'unknown'],
  [{ acts: true, notJson: true, httpStatus: 504 }, 'unknown'],
  [{ body: { status: 0 } }, 'refused'],
])('an activation that ends in %j is %s', async (failure, expected) => {
  const backend = await startTestBackend();
  await backend.signIn();
  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.withCourier;
  backend.failOnce('postReactivationNewSim', failure);
  await expect(store.dispatch(reactivate('8962100012345678'))).resolves.toBe(expected);
});
