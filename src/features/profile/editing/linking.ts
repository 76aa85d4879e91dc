/*
 * Links a social account in two halves, with the provider's login page between them. startLinking
 * keeps the chosen provider in the auth slice, fetches the page and opens it; finishLinking reads
 * that provider back beside the callback's URL, submits them and loads the profile again. Failures
 * of either half end in explain.
 */
import { isRecord } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { showFailure, showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { getSocialAccountBinding, submitSocialAccountBinding } from '@/features/auth/bindingActions';
import { isDeclined } from '@/features/auth/callback';
import { isStillLoggedIn } from '@/features/auth/lostToken';
import { openProviderPage } from '@/features/auth/providerPage';
import { setProvider } from '@/store/slices/auth';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { getProfile } from '../actions';
import { leaveAccount } from '../signOut';

/**
 * The callers' catch blocks rely on this to take the loading cover down, as a throw skips their
 * own call for it.
 */
const explain =
  (failure: unknown): Thunk =>
  async dispatch => {
    // The login is checked for failures that may have arrived. If it is gone, no popup follows.
    const isOver = mayHaveArrived(failure) && !(await dispatch(isStillLoggedIn()));
    dispatch(setLoading(false));
    if (isOver) return;
    if (!isRecord(failure) || !failure.code) return void dispatch(showFailure('linking a social account', failure));
    // This exact message turns the popup's button into a sign-out.
    const mustLogIn = failure.message === 'please relog';
    dispatch(
      showPopup({
        title: 'socialMediaBinding.popup.errorEmail.title',
        desc: 'socialMediaBinding.popup.errorEmail.desc',
        onPressLeft: mustLogIn ? () => dispatch(leaveAccount()) : undefined,
      }),
    );
  };

/**
 * Opens the provider's login page; `finishLinking` goes on once its callback has come. Resolves with whether it opened,
 * and has explained why not.
 */
export const startLinking =
  (provider: string): Thunk<boolean> =>
  async (dispatch, getState) => {
    try {
      dispatch(setLoading(true));
      dispatch(setProvider(provider));
      const profileId = String(getState().profile.id);
      const page = await dispatch(getSocialAccountBinding({ headers: { provider }, profileId }));
      dispatch(setLoading(false));
      await dispatch(openProviderPage(page));
      return true;
    } catch (failure) {
      await dispatch(explain(failure));
      return false;
    }
  };

export const finishLinking =
  (onDone?: () => unknown): Thunk =>
  async (dispatch, getState) => {
    const { auth, profile } = getState();
    const { redirectUrl, authId: authid, provider } = auth;
    // Leaves before the loading cover is up, so there is nothing to take down.
    if (isDeclined(redirectUrl)) return;
    try {
      dispatch(setLoading(true));
      // The slice drops the callback's base address and the one character after it, and sends the
      // rest.
      await dispatch(
        submitSocialAccountBinding({
          headers: { source: 'app', authid, provider },
          params: redirectUrl.slice(CONST.url.redirectUrlCIAM.length + 1),
          profileId: String(profile.id),
        }),
      );
      // Awaited, so the store holds the reloaded profile before success is told.
      await dispatch(getProfile());
      dispatch(setLoading(false));
      dispatch(
        showPopup({
          type: 'successUpdate',
          title: 'popup.titleChangeProfileSuccess',
          desc: 'popup.descChangeProfileSuccess',
          onPressLeft: onDone,
        }),
      );
    } catch (failure) {
      await dispatch(explain(failure));
    }
  };
