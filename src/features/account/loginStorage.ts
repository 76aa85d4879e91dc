import { markSession } from '@/api/staleRequests';
import { store } from '@/store/store';
import { calculateLocal } from '@/utils/sealHelper';
import { clearEndedSessionOwner, clearLoginAttempts, setMultipleDataToLocalStorage } from '@/utils/storage';
import { createProfile } from './records';
import { forgetReplacedUser } from './session';
import type { UserRecord } from './types';

/**
 * Stores what the next start restores the session from. The caller then puts token and record into the store.
 * Rejects with "error" when the user logs out meanwhile, so that nobody writes that user back.
 */
export async function postResponseProfileHandler(user: UserRecord & { bearer_token?: string }) {
  const record = createProfile(user);
  // A start with the stored session leaves alone who has asked for a code to get in by another way.
  const isLogin = store.getState().profile.bearerToken !== user.bearer_token;
  const forgetting = store.dispatch(forgetReplacedUser({ id: record.id, token: user.bearer_token }));
  // Marked only now: the end of the replaced session is not the end of this one.
  const hasSessionEnded = markSession();
  await forgetting;
  const sealedToken = await calculateLocal({ value: user.bearer_token, stamp: record.id });
  if (hasSessionEnded()) throw 'error';

  await setMultipleDataToLocalStorage([
    ['profile', record.id],
    ['language', record.languagePreference],
    ['bearerToken', sealedToken],
    ['accountStatus', record.accountStatus],
    ['isOnboardingDisabled', JSON.stringify({ isOnboardingDisabled: true })],
  ]);
  if (hasSessionEnded()) throw 'error';
  await clearEndedSessionOwner();
  if (isLogin) await clearLoginAttempts();
  return record;
}
