import { markSession } from '@/api/staleRequests';
import { getProfile } from '@/features/account/actions';
import { setTokenUncertain } from '@/store/slices/api';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/**
 * For after a lost answer that may have held a new session token: the server may take the old one no longer. Once it
 * says so, be it at a later call, the session's end tells the user why and opens the login.
 */
export const isStillLoggedIn = (): Thunk<boolean> => async dispatch => {
  const hasSessionEnded = markSession();
  dispatch(setTokenUncertain(true));
  const [profile] = await handleAsync(dispatch(getProfile()));
  if (hasSessionEnded()) return false;
  if (profile) dispatch(setTokenUncertain(false));
  return true;
};
