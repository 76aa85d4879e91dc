/*
 * Reads the language preference, clears the profile and loads the picture behind it into the
 * store.
 */
import { API } from '@/api/API';
import { showingFailure } from '@/components';
import { clearProfile, setBackgroundProfile } from '@/store/slices/profile';
import type { RootState, Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

export const langSelector = (state: RootState) => state.profile.languagePreference;

export const removeProfile = (): Thunk => async dispatch => void dispatch(clearProfile());

export const getBackgroundProfile = (): Thunk => async dispatch => {
  const ask = () => API.getBackgroundProfile<{ bg_url?: string }>();
  // The first element is the answer, and it is tested before use because a failed request may
  // leave none.
  const [answer] = await handleAsync(dispatch(showingFailure('picture behind the profile', ask)));
  // A missing or empty URL leaves the stored picture as it was.
  if (answer?.bg_url) dispatch(setBackgroundProfile(answer.bg_url));
};
