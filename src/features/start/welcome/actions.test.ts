/*
 * Holds the slides' answer back until a login is through, then checks that the language the load
 * was started with does not replace the user's own.
 */
import { startTestBackend } from '@test/backend';
import { store } from '@/store/store';
import { getOnboardingData } from './actions';

it('leaves the language to a user who has logged in while the slides were on their way', async () => {
  const backend = await startTestBackend();
  const release = backend.hold('getOnboardingData');
  const loading = store.dispatch(getOnboardingData('en'));
  await backend.signIn();
  release();
  await loading;
  // The slides must have arrived, or the next check would pass for a failed load too.
  expect(store.getState().onboarding.list).not.toEqual([]);
  expect(store.getState().profile.languagePreference).toBe('id');
});
