import { disownPendingRequests } from '@/api/staleRequests';
import { mixtapeDistroy } from '@/features/music/mixtapePlayerHelper';
import { AppRouteReset } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { clearPersonalData, setLogout } from '@/store/slices/auth';
import { setOnboardingState } from '@/store/slices/setting';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import {
  clearAllDataFromLocalStorage,
  clearMultipleDataFromLocalStorage,
  getBearerTokenFromLocalStorage,
  setOnboardingStatusToLocalStorage,
} from '@/utils/storage';

/** Leaves nothing of the user to the next one. Every way out of a session runs this, never `setLogout` alone. */
export const forgetUser = (): Thunk => async dispatch => {
  disownPendingRequests();
  dispatch(setLogout());
  dispatch(clearPersonalData());
  await clearMultipleDataFromLocalStorage([
    'bearerToken',
    'profile',
    'ciamAccessToken',
    'redeem_non_telco',
    'reward_promo_vodazo',
  ]);
};

async function signOut() {
  void mixtapeDistroy();
  // A token that could not be sealed lives in the store only.
  const wasSignedIn = store.getState().profile.bearerToken || (await getBearerTokenFromLocalStorage());
  if (wasSignedIn) {
    await store.dispatch(forgetUser());
    await clearAllDataFromLocalStorage();
  }
  await setOnboardingStatusToLocalStorage({ isOnboardingDisabled: true });
  store.dispatch(setOnboardingState(false));
  if (wasSignedIn) AppRouteReset({ index: 0, routes: [{ name: RouteConstant.SPLASHSCREEN }] });
}

let signingOut: Promise<void> | undefined;

/** For a session that the server has declared over. Answers that say so together share one sign-out. */
export const endSession = () =>
  (signingOut ??= signOut().finally(() => {
    signingOut = undefined;
  }));
