import { markSession } from '@/api/staleRequests';
import { showPopup } from '@/components';
import { getProfile } from '@/features/profile/actions';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';

/**
 * For after a lost answer that may have held a new session token: the server may take the old one no longer. Then the
 * user has been told, and stands before the login.
 */
export const isStillLoggedIn = (): Thunk<boolean> => async dispatch => {
  const hasSessionEnded = markSession();
  await handleAsync(dispatch(getProfile()));
  if (!hasSessionEnded()) return true;
  AppRouteNavigate(RouteConstant.AUTHMENU, { isLogin: true });
  // The page that asked is gone by now.
  store.dispatch(showPopup({ title: 'title.relink', desc: 'popup.desc.tokenLost' }));
  return false;
};
