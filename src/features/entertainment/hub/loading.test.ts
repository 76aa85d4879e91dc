import { startTestBackend } from '@test/backend';
import { getFeatureStatus } from '@/features/settings/actions';
import { store } from '@/store/store';
import { refreshHub } from './loading';

it.each([true, false])('a refresh brings games and mixtape only with the videos (refused: %s)', async isRefused => {
  const backend = await startTestBackend();
  await backend.signIn();
  await store.dispatch(getFeatureStatus());
  const { game, mixtape } = store.getState();
  if (isRefused) backend.fail('getVideoSection', { body: { status: 0 } });
  await store.dispatch(refreshHub(() => {}));

  const now = store.getState();
  expect([now.game === game, now.mixtape === mixtape]).toEqual([isRefused, isRefused]);
});

it('a refresh that meets HTTP errors takes nothing away, and tells what was lost', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  await store.dispatch(refreshHub(() => {}));
  const { video, news } = store.getState();
  for (const operation of ['getVideoSection', 'discoverSectionV3'] as const) {
    backend.fail(operation, { httpStatus: 404, body: { status: 404 } });
  }
  expect(await store.dispatch(refreshHub(() => {}))).toEqual(expect.arrayContaining(['video', 'article']));
  expect(store.getState()).toMatchObject({ video, news });
});
