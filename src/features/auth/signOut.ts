import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { forgetUser, keepingDeeds } from '@/features/account/session';
import { getStatus } from '@/features/settings/status';
import { AppRouteReset } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { notedPayments } from '@/store/openPayments';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { OPEN_PAYMENT } from '@/utils/constants';
import { getCiamLogout } from './identityActions';

// A network that swallows the request must not keep the user signed in.
const PROVIDER_TIMEOUT = 5000;

/** The phone's side of a sign-out, which needs no network. It ends on the welcome page. */
export const leaveAccount =
  (report?: () => void): Thunk =>
  async (dispatch, getState) => {
    insider.logoutUser();
    // Other deeds hold what must not stay on the phone, such as the coins' history.
    const payments = notedPayments(getState()).map(({ orderId }) => OPEN_PAYMENT + orderId);
    await dispatch(keepingDeeds(forgetUser(), deed => payments.includes(deed)));
    dispatch(setLoading(false));
    report?.();
    // Maintenance and a forced update reject, and show their own screens.
    dispatch(getStatus()).catch(() => {});
    AppRouteReset({ index: 0, routes: [{ name: RouteConstant.ONBOARDING }] });
  };

export const signOut = (): Thunk => async dispatch => {
  // `leaveAccount` lowers it, once nothing of the user is left.
  dispatch(setLoading(true));
  await dispatch(
    getCiamLogout({ headers: { source: 'app' }, timeout: PROVIDER_TIMEOUT, isShowDefaultErrorPopup: false }),
  );
  await dispatch(leaveAccount(() => Analytic.onClickLogOut()));
};
