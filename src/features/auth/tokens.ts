import { markSession } from '@/api/staleRequests';
import { setAuthToken } from '@/store/slices/profile';
import { store } from '@/store/store';
import { calculateLocal } from '@/utils/sealHelper';
import { setCiamAccessTokenToStorage, setMultipleDataToLocalStorage } from '@/utils/storage';

// Sealing takes a moment, in which the user may log out: neither function writes their token back then.

export async function replaceBearerToken(stamp: string, token: string) {
  const hasSessionEnded = markSession();
  const sealed = await calculateLocal({ value: token, stamp });
  if (!hasSessionEnded()) await setMultipleDataToLocalStorage([['bearerToken', sealed]]);
}

export async function saveCiamAccessToken(token: string) {
  const hasSessionEnded = markSession();
  const sealed = await calculateLocal({ value: token, stamp: String(Date.now()) });
  if (!hasSessionEnded()) await setCiamAccessTokenToStorage(sealed);
  return sealed;
}

/**
 * Makes a token that an answer brought the session's, in the store and for the next start. Without one it does nothing. No
 * step, since leaving a page would call that off: the old token is dead, and the next request would end the session.
 */
export async function adoptSessionToken(profileId: string, token?: string) {
  if (!token) return;
  store.dispatch(setAuthToken(token));
  await replaceBearerToken(profileId, token);
}
