import { markSession } from '@/api/staleRequests';
import { getProfile } from '@/features/account/actions';
import { setTokenUncertain } from '@/store/slices/api';
import type { ProfileRecord } from '@/store/slices/profile';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/** Its answer also says that the server still takes the token. */
export const getProfileByToken = (): Thunk<ProfileRecord> => async dispatch => {
  const profile = await dispatch(getProfile());
  dispatch(setTokenUncertain(false));
  return profile;
};

/**
 * For after a lost answer that may have held a new session token: the server may take the old one no longer. Once it
 * says so, be it at a later call, the session's end tells the user why and opens the login.
 */
export const isStillLoggedIn = (): Thunk<boolean> => async dispatch => {
  const hasSessionEnded = markSession();
  dispatch(setTokenUncertain(true));
  await handleAsync(dispatch(getProfileByToken()));
  return !hasSessionEnded();
};
