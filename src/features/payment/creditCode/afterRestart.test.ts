import { restoreStoredState } from '@/features/start/storedState';
import { store } from '@/store/store';
import { startPaying } from '@test/paying';
import { resetStore } from '@test/resetStore';
import { holdOrder } from '../../../../sandbox/features/orders/held';
import { noteOpenPayment } from '../openPayments';
import { offerSentCode } from './afterRestart';
import { CODE_LIFETIME } from './codeTime';
import { getFirstCode } from './steps';

jest.mock('@/features/settings/atHome', () => ({ showAtHome: (_: string, step: unknown) => step }));

const { dispatch, getState } = store;
type Scene = Awaited<ReturnType<typeof startPaying>>;

afterEach(() => jest.restoreAllMocks());

it.each<[string, (scene: Scene) => unknown, boolean]>([
  ['is offered at the next start', () => {}, true],
  ['is not once a newer order has replaced its own', ({ backend }) => holdOrder(backend.world), false],
  [
    'is not once a payment was begun in another way',
    () => dispatch(noteOpenPayment({ orderId: 'other', shownAs: 'other' })),
    false,
  ],
  [
    'is not once it has run out',
    () => {
      const later = Date.now() + CODE_LIFETIME;
      jest.spyOn(Date, 'now').mockReturnValue(later);
    },
    false,
  ],
])('a code for a payment by credit %s', async (_, happens, isOffered) => {
  const scene = await startPaying('pulsa');
  const openUntil = Date.now() + 1_800_000;
  await dispatch(noteOpenPayment({ orderId: 'earlier', shownAs: 'earlier', openUntil }));
  await dispatch(getFirstCode());
  await happens(scene);
  resetStore({ profile: getState().profile });
  await restoreStoredState();
  await dispatch(offerSentCode());
  expect(getState().popup.isShow).toBe(isOffered);
});
