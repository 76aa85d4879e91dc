import { anonymiseReports } from '@/analytics/anonymise';
import { disownPendingRequests } from '@/api/staleRequests';
import { restoreDeeds, showPopup } from '@/components';
import type { TextKey } from '@/languages/types';
import { asyncStore, clearCookies, deleteAllPhotos, networkMeter } from '@/libraries';
import { isHomeInFront } from '@/features/settings/atHome';
import { AppRouteReset, isRouteOpen } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { restoreDeedMarks } from '@/store/slices/api';
import { clearPersonalData, setLogout, switchUser } from '@/store/slices/auth';
import { clearGuestDashboard } from '@/store/slices/dashboard';
import { clearDeeplinkUrl, setDeeplinkUrl } from '@/store/slices/deeplink';
import { clearGuestKstamp } from '@/store/slices/kstamp';
import { clearGuestCommunity } from '@/store/slices/kelvospace';
import { clearGuestLoyalty } from '@/store/slices/loyalty';
import { clearGuestQuota } from '@/store/slices/planRemaining';
import { setLanguage } from '@/store/slices/profile';
import { setReferral } from '@/store/slices/referral';
import { clearGuestEntryPoints, setOnboardingState } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { mixtapeDistroy } from '@/utils/mixtapePlayerHelper';
import { getStatusGuestMode } from '@/utils/orderStatus';
import {
  clearAllDataFromLocalStorage,
  getBearerTokenFromLocalStorage,
  getEndedSessionOwner,
  setEndedSessionOwner,
  setLanguageToLocalStorage,
  setOnboardingStatusToLocalStorage,
} from '@/utils/storage';
import { personalKeys, type StorageKey } from '@/utils/storageKeys';
import { handleAsync, isEmpty } from '@/utils/values';

/** Every podcast that the user loves has a key of its own. */
async function forgetStored(keys: readonly StorageKey[]) {
  const stored = (await asyncStore.getAllKeys()) || [];
  await asyncStore.clearMultiple([...keys, ...stored.filter(key => key.startsWith('Podcast_'))]);
}

function forgetOutsideStore() {
  disownPendingRequests();
  anonymiseReports();
  deleteAllPhotos();
  void mixtapeDistroy();
  void handleAsync(networkMeter.enableSdk(false));
}

/**
 * Leaves nothing of the user to the next one but the language, which is the phone's. Every way out of a session runs
 * this, never `setLogout` alone.
 */
export const forgetUser = (): Thunk => async (dispatch, getState) => {
  const { languagePreference } = getState().profile;
  forgetOutsideStore();
  // Not after a login over another session, whose own cookies have come by then.
  clearCookies();
  dispatch(setLogout());
  dispatch(clearPersonalData());
  dispatch(setLanguage(languagePreference));
  await forgetStored(personalKeys);
};

const guestSamples = [
  clearGuestLoyalty,
  clearGuestKstamp,
  clearGuestCommunity,
  clearGuestQuota,
  clearGuestDashboard,
  clearGuestEntryPoints,
];

/** A login over somebody else's session ends that session. A guest loses only the samples. */
export const forgetReplacedUser =
  (login: { id: string; token?: string }): Thunk =>
  async (dispatch, getState) => {
    const { profile, auth, referral } = getState();
    const isSomebodyElse = (id: unknown) => !isEmpty(id) && String(id) !== login.id;
    if (!profile.bearerToken || getStatusGuestMode(profile)) {
      guestSamples.forEach(clear => dispatch(clear()));
    } else if (isSomebodyElse(profile.id)) {
      forgetOutsideStore();
      dispatch(switchUser());
    }

    // A link may have waited for whoever was to log in again. A newcomer's is an invitation.
    if (Number(login.id) && isSomebodyElse(await getAbsentUserId())) dispatch(clearDeeplinkUrl());

    // Asked apart: a session that could not be restored at start lies in the storage only.
    if (!isSomebodyElse(await asyncStore.get('profile'))) return;
    // The start has read them from there, whoever logs in now.
    dispatch(restoreDeedMarks({}));
    // So has it a claimed bonus. That is a guest's, who may be logging in now, unless a session has been left with it.
    if (!referral.code && (await asyncStore.get('bearerToken'))) dispatch(setReferral({ claimedCode: '' }));
    // The provider's refresh token is the session's, and its access token has been stored already.
    const cameFromProvider = auth.refreshToken === login.token;
    await forgetStored(personalKeys.filter(key => !(cameFromProvider && key === 'ciamAccessToken')));
  };

/** Who has not signed out, but has to log in: the server has ended their session, or their profile did not come. */
export async function getAbsentUserId() {
  if (store.getState().profile.bearerToken) return false;
  return (await getBearerTokenFromLocalStorage()) ? asyncStore.get('profile') : getEndedSessionOwner();
}

/** A start can find the session ended before it knows the user. Ask before the storage is cleared. */
const getUserId = async ({ profile }: RootState) =>
  Number(profile.id) ? String(profile.id) : asyncStore.get('profile');

/** For a way out after which the same user may come back. By the id the next login knows whether the deeds are theirs. */
export const keepingDeeds =
  (leave: Thunk, isKept: (deed: string) => boolean = () => true): Thunk =>
  async (dispatch, getState) => {
    const userId = getUserId(getState());
    const kept = Object.entries(getState().api.deedMarks).filter(([deed, mark]) => mark && isKept(deed));
    await dispatch(leave);
    const owner = await userId;
    if (!owner || kept.length === 0) return;
    await asyncStore.set('profile', owner);
    await dispatch(restoreDeeds(Object.fromEntries(kept)));
  };

const clearSession: Thunk = async (dispatch, getState) => {
  await dispatch(forgetUser());
  await clearAllDataFromLocalStorage();
  await setLanguageToLocalStorage(getState().profile.languagePreference);
};

/** For whoever has not signed out by themselves. The welcome page alone would take them for new. */
export function askToLogIn(desc: TextKey) {
  const login = { name: RouteConstant.AUTHMENU, params: { isLogin: true } };
  AppRouteReset({ index: 1, routes: [{ name: RouteConstant.ONBOARDING }, login] });
  store.dispatch(showPopup({ title: 'title.relink', desc }));
}

async function forgetEndedSession() {
  const userId = getUserId(store.getState());
  await store.dispatch(keepingDeeds(clearSession));
  const owner = await userId;
  if (owner) await setEndedSessionOwner(owner);
}

async function signOut() {
  const { api, profile, deeplink } = store.getState();
  // Not the stored token: the start's first requests go out without it, and their refusal says nothing of it.
  const wasSignedIn = profile.bearerToken;
  const isCutOff = !isHomeInFront() && !isRouteOpen(RouteConstant.SPLASHSCREEN);
  if (wasSignedIn) await forgetEndedSession();
  else void mixtapeDistroy();
  await setOnboardingStatusToLocalStorage({ isOnboardingDisabled: true });
  store.dispatch(setOnboardingState(false));
  if (!wasSignedIn) return;
  // The link that has started the app does not end with the session of an earlier run. The page in front is about to go.
  if (deeplink.url && !store.getState().deeplink.url) store.dispatch(setDeeplinkUrl(deeplink.url));
  if (!api.isTokenUncertain) {
    return AppRouteReset({ index: 0, routes: [{ name: RouteConstant.SPLASHSCREEN, params: { isCutOff } }] });
  }
  askToLogIn('popup.desc.tokenLost');
}

let signingOut: Promise<void> | undefined;

/** For a session that the server has declared over. Answers that say so together share one sign-out. */
export const endSession = () =>
  (signingOut ??= signOut().finally(() => {
    signingOut = undefined;
  }));
