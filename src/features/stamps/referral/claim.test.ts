import { waitFor } from '@testing-library/react-native';
import { demoNumbers, startTestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { getProfile } from '@/features/account/actions';
import { forgetUser } from '@/features/account/session';
import { asyncStore } from '@/libraries/keyValue';
import { setReferral } from '@/store/slices/referral';
import { store } from '@/store/store';
import { keepClaim } from './claim';

type Login = keyof typeof demoNumbers;

/** Somebody else's, from an earlier run. */
const leftProfile = { profile: '99' };
const leftSession = { ...leftProfile, bearerToken: 'sealed' };

it.each([
  ['a guest logs in', {}, 'SARI851', ['registered'], 'SARI851'],
  ['a guest logs in after a sign-out by somebody else', leftProfile, '', ['registered'], 'SARI851'],
  ["a guest logs in over somebody else's session", leftSession, 'SARI851', ['registered'], 'SARI851'],
  ["it was claimed in somebody else's session", leftSession, '', ['registered'], false],
  ['another account takes the place', {}, 'SARI851', ['registered', 'ordered'], false],
  ['the account has paid', {}, 'SARI851', ['paid'], false],
  ['the user signs out', {}, 'SARI851', ['registered', 'nobody'], false],
])('what the phone keeps of a claimed bonus when %s', async (_, stored, code, turns, kept) => {
  const backend = await startTestBackend();
  resetStore();
  for (const [key, text] of Object.entries(stored)) await asyncStore.set(key as keyof typeof leftSession, text);
  const stop = keepClaim();
  store.dispatch(setReferral({ code, claimedCode: 'SARI851' }));
  for (const turn of turns) {
    if (turn === 'nobody') {
      await store.dispatch(forgetUser());
    } else {
      const token = backend.accounts.issueToken(backend.accounts.get(demoNumbers[turn as Login]));
      await store.dispatch(getProfile({ headers: { Authorization: `Bearer ${token}` } }));
    }
  }
  await waitFor(async () => expect(await asyncStore.get('referralCode')).toBe(kept));
  stop();
});
