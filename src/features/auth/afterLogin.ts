import { Analytic } from '@/analytics/Analytic';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { markSession } from '@/api/staleRequests';
import { showPopup } from '@/components';
import { setSubscribeNotification } from '@/features/account/pushSubscription';
import { fetchOffersHere } from '@/features/nearby/locationOffers';
import { showAtHome } from '@/features/settings/atHome';
import { getValueConfig } from '@/features/settings/remoteConfigHelper';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, isRouteName, RouteConstant, runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { resetAuthReducer } from '@/store/slices/auth';
import { clearEwalletRelink, setEwalletRelink } from '@/store/slices/ewallet';
import { setIsRoduzSelectedLbo } from '@/store/slices/lbo';
import { setLoading } from '@/store/slices/modal';
import { clearCart, clearCartNonTelco, clearOrder, setOrder } from '@/store/slices/order';
import { clearPhoneNumber } from '@/store/slices/phone';
import type { ProfileState } from '@/store/slices/profile';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { ACC_PENDING_PAYMENT, ACC_REGISTERED, APPLE, FACEBOOK, GOOGLE } from '@/utils/constants';
import { hasPaidForSim } from '@/utils/orderStatus';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { isJoining } from './keptAttempt';

const { DASHBOARDIJOIN, CHOOSEPACKAGE, CHOOSEADDON, CHOOSENUMBER } = RouteConstant;

export interface LoginOrigin {
  /** The user came from the package choice, and goes on to choose a number. */
  isSelectBundle?: boolean;
  /** The user has come to log in, not to sign up. */
  isLogin?: boolean;
  /** The login source of the button that was pressed. */
  connection?: string;
}

/** Ties this phone's push token to the user who has just logged in. */
export const subscribeUserToPush = (): Thunk => async (dispatch, getState) => {
  const { profile, notification } = getState();
  if (!notification.token) return;
  const body = { msisdn: profile.phone, user_id: profile.id, device_id: notification.token };
  await dispatch(setSubscribeNotification({ body }));
};

const navigateToDashboard = (): Thunk => async (dispatch, getState) => {
  dispatch(clearOrder());
  dispatch(clearCart());
  dispatch(clearCartNonTelco());
  dispatch(clearPhoneNumber());
  dispatch(clearEwalletRelink());
  AppRouteReset({ index: 0, routes: [{ name: homeRouteOf(getState().profile) }] });
};

function navigateToChooseNumber() {
  const routes: RouteEntry[] = [
    { name: DASHBOARDIJOIN },
    { name: CHOOSEPACKAGE, params: { isSelectBundle: true, isNotShowingPopupReferral: true } },
    ...(getValueConfig('roduz_process') === 'variant_B' ? [] : [{ name: CHOOSEADDON }]),
    { name: CHOOSENUMBER },
  ];
  AppRouteReset({ index: routes.length - 1, routes });
}

const navigateAfterRelink = (): Thunk => async (dispatch, getState) => {
  const { profile, ewallet } = getState();
  const { email, origin } = ewallet.relink;
  if (profile.email === email && isRouteName(origin)) {
    dispatch(setEwalletRelink({ isCompleted: true }));
    return AppRouteNavigate(runtimeRoute(origin));
  }
  await dispatch(navigateToDashboard());
};

/** An offer that was chosen before the login has to be fetched again as this user's. */
const reloadLocationOffers = (): Thunk => async dispatch => {
  await fetchOffersHere({ type: 'roduz', showLocationDialog: false });
  dispatch(setIsRoduzSelectedLbo(false));
};

async function reportLogin(profile: ProfileState, connection: string) {
  const isNewAccount = profile.accountStatus === ACC_REGISTERED;
  const loginType = [FACEBOOK, APPLE].includes(profile.source) ? profile.source : GOOGLE;
  void Analytic.initFirebase(profile);
  Analytic.onAuthSuccess(isNewAccount);
  appsFlyerTracker.setUserId(profile.id);
  (isNewAccount ? Analytic.onSignupSuccess : Analytic.onLoginSuccess)(profile.id, loginType);
  dynatrace.setUser(profile);
  if (!profile.isActivated) insider.successRoduz(connection);
  insider.loginUser();
  await insider.initUser(profile);
}

/** Who comes from the package choice or with an invitation goes on to choose a number. Resolves with whether it is so. */
const goOnJoining =
  ({ isSelectBundle }: LoginOrigin): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { profile, referral, lbo } = getState();
    const hasReason = isJoining(getState(), isSelectBundle) || referral.code;
    const hasOrdered = hasPaidForSim(profile) || profile.accountStatus === ACC_PENDING_PAYMENT;
    if (hasOrdered || !hasReason) return false;
    dispatch(setOrder({ isTakenUp: undefined }));
    if (lbo.isRoduzSelectedLboPackage) void handleAsync(dispatch(reloadLocationOffers()));
    dispatch(setLoading(false));
    navigateToChooseNumber();
    return true;
  };

/** A full phone can't keep the login, but one from before it was full still holds. */
const tellIfNotKept: Thunk = async dispatch => {
  const hasSessionEnded = markSession();
  if (await getBearerTokenFromLocalStorage()) return;
  const popup = showPopup({ title: 'popup.title.loginNotKept', desc: 'popup.desc.loginNotKept' });
  await dispatch(showAtHome('storage', async dispatch => void (hasSessionEnded() || dispatch(popup))));
};

/** Takes the loading cover off first, since the next page may raise its own. */
export const moveOn =
  (origin: LoginOrigin): Thunk =>
  async (dispatch, getState) => {
    // Not as part of the login's page, which is about to go.
    void store.dispatch(tellIfNotKept);
    if (await dispatch(goOnJoining(origin))) return;
    dispatch(setLoading(false));
    await dispatch(getState().ewallet.relink.isRunning ? navigateAfterRelink() : navigateToDashboard());
  };

/** Once the session is stored: reports the login, takes the loading cover off and moves the user on. */
export const postAuthHandler =
  (origin: LoginOrigin = {}): Thunk =>
  async (dispatch, getState) => {
    const { profile, notification } = getState();
    await reportLogin(profile, origin.connection ?? '');
    appsFlyerTracker.updateUninstallToken(notification.token);
    void dispatch(subscribeUserToPush());
    dispatch(resetAuthReducer());
    await dispatch(moveOn(origin));
  };
