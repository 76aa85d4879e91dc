import { markSession } from '@/api/staleRequests';
import { showPopup } from '@/components';
import { getProfile } from '@/features/profile/actions';
import { AppRouteReset } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { endSession } from './session';

/**
 * For after a lost answer that may have held a new session token: the server may take the old one no longer. Then the
 * user has been told, and stands before the login.
 */
export const isStillLoggedIn = (): Thunk<boolean> => async () => {
  const hasSessionEnded = markSession();
  // The end of a session closes the page that asks, and with it whatever that page dispatches.
  await handleAsync(store.dispatch(getProfile()));
  if (!hasSessionEnded()) return true;
  // Another request may have ended it, and its sign-out leads to the splash.
  await endSession();
  AppRouteReset({
    routes: [{ name: RouteConstant.ONBOARDING }, { name: RouteConstant.AUTHMENU, params: { isLogin: true } }],
  });
  store.dispatch(showPopup({ title: 'title.relink', desc: 'popup.desc.tokenLost' }));
  return false;
};
