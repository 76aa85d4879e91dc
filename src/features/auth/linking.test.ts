import { startTestBackend } from '@test/backend';
import { recordMoves } from '@test/paying';
import { getProfile } from '@/features/account/actions';
import { store } from '@/store/store';
import { startLinking } from './linking';

test.each([
  ['never arrived', 'before', undefined, 'popup.title.default'],
  ['has replaced the session token', 'after', 'AUTHMENU', 'title.relink'],
] as const)('a linking that gets no answer and %s', async (_, cutOff, page, title) => {
  const backend = await startTestBackend();
  await backend.signIn();
  const moves = recordMoves();
  backend.failOnce('getSocialAccountBinding', { cutOff });
  await store.dispatch(startLinking('google'));

  const { popup, profile } = store.getState();
  expect([moves.at(-1)?.name, popup.title, Boolean(profile.bearerToken)]).toEqual([page, title, !page]);
});

test('the session that went with a lost answer ends before the login, also on a line that stays away', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  const moves = recordMoves();
  backend.failOnce('getSocialAccountBinding', { cutOff: 'after' });
  backend.failOnce('getProfile', { cutOff: 'before' });
  await store.dispatch(startLinking('google'));
  expect(moves).toEqual([]);

  await expect(store.dispatch(getProfile())).rejects.toBeUndefined();
  expect([moves.at(-1)?.name, store.getState().popup.title]).toEqual(['AUTHMENU', 'title.relink']);
});
