import { Analytic } from '@/analytics/Analytic';
import { appsFlyerTracker } from '@/analytics/attribution/appsFlyerTracker';
import { dynatrace } from '@/analytics/dynatrace';
import { sendTelegramReport } from '@/analytics/errorLog';
import { insider } from '@/analytics/insider';
import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { setSubscribeNotification } from '@/features/account/pushSubscription';
import { logInBySim } from '@/features/auth/networkLogin';
import { getFeatureStatus } from '@/features/settings/actions';
import { setAuthToken, type ProfileRecord } from '@/store/slices/profile';
import { setStartAnswers } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { mixtapeDistroy } from '@/utils/mixtapePlayerHelper';
import { isCelluler } from '@/utils/networkInfo';
import { clearMultipleDataFromLocalStorage, getBearerTokenFromLocalStorage } from '@/utils/storage';
import { handleAsync, orAfter } from '@/utils/values';

/** A session that the server has ended is stored no longer. */
export const hasStoredSession = async () => Boolean(await getBearerTokenFromLocalStorage());

/** For what the home page asks for anyway: an answer that comes later still counts, but the user no longer waits for it. */
export const soon = () => Date.now() + 5000;

interface Ways {
  loadUser: (request: RequestPayload) => Thunk<ProfileRecord>;
  switchesUntil: number;
}

/** Leaves the stored session alone when it fails: the request pipeline ends one that the server has refused. */
export const restoreSession =
  ({ loadUser, switchesUntil }: Ways): Thunk<ProfileRecord | undefined> =>
  async (dispatch, getState) => {
    try {
      const token = await getBearerTokenFromLocalStorage();
      if (!token) return undefined;
      void sendTelegramReport({ name: 'bearerToken' });
      dispatch(setAuthToken(token));
      const [user, switches] = await Promise.all([
        dispatch(loadUser({ headers: { Authorization: `Bearer ${token}` } })),
        orAfter(switchesUntil - Date.now(), undefined, dispatch(getFeatureStatus())),
      ]);
      dispatch(setStartAnswers({ hasSwitches: switches !== undefined }));
      // The switches' answer may have ended the session that the profile's came with.
      return getState().profile.bearerToken ? user : undefined;
    } catch {
      // Unless somebody has logged in meanwhile, what follows is a newcomer's or a guest's, not that user's.
      if (Number(getState().profile.id) === 0) dispatch(setAuthToken(null));
      return undefined;
    }
  };

export const logInByNetwork = (): Thunk<ProfileRecord | undefined> => async dispatch => {
  if (!(await isCelluler())) return undefined;
  try {
    return await dispatch(underCover(logInBySim()));
  } catch (error) {
    await handleAsync(clearMultipleDataFromLocalStorage(['movieStatus']));
    void mixtapeDistroy();
    void Analytic.onErrorResponseAPI({ error_name: 'SC_autologin_err', error });
    return undefined;
  }
};

export function announceUser(user: ProfileRecord) {
  void Analytic.initFirebase(user);
  void dynatrace.setUser(user);
  void insider.initUser(user);

  const { referral, notification } = store.getState();
  if (referral.code) return;
  const body = { msisdn: user.phone, user_id: user.id, device_id: notification.token };
  void store.dispatch(setSubscribeNotification({ body }));
  void sendTelegramReport({ name: 'getNotificationToken' });
  void appsFlyerTracker.updateUninstallToken(notification.token);
}
