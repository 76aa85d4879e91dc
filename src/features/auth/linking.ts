import { isRecord } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { briefly, showFailure, showPopup } from '@/components';
import { CONST } from '@/config/CONST';
import { getProfile } from '@/features/account/actions';
import { endSession } from '@/features/account/session';
import { setProvider } from '@/store/slices/auth';
import type { Thunk } from '@/store/types';
import { getSocialAccountBinding, submitSocialAccountBinding } from './bindingActions';
import { isDeclined } from './callback';
import { isStillLoggedIn } from './lostToken';
import { openProviderPage } from './providerPage';

/** Resolves with whether the account is linked all the same: after a lost answer the loaded profile tells. */
const explain =
  (failure: unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { email } = getState().profile;
    const isLoggedIn = !mayHaveArrived(failure) || (await dispatch(underCover(isStillLoggedIn())));
    if (!isLoggedIn) return false;
    if (getState().profile.email !== email) return true;

    if (!isRecord(failure) || !failure.code) {
      dispatch(showFailure('linking a social account', failure));
      return false;
    }
    const mustLogIn = failure.message === 'please relog';
    dispatch(
      showPopup({
        title: 'socialMediaBinding.popup.errorEmail.title',
        desc: 'socialMediaBinding.popup.errorEmail.desc',
        onPressLeft: mustLogIn ? endSession : undefined,
      }),
    );
    return false;
  };

/**
 * Opens the provider's login page, or explains why not; `finishLinking` goes on once its callback has come. Run both
 * with `commit`: their answers replace the session token, and another page would still send the old one.
 */
export const startLinking =
  (provider: string): Thunk =>
  async (dispatch, getState) => {
    try {
      dispatch(setProvider(provider));
      const profileId = String(getState().profile.id);
      const page = await dispatch(underCover(getSocialAccountBinding({ headers: { provider }, profileId })));
      await dispatch(openProviderPage(page, { isLinking: true }));
    } catch (failure) {
      await dispatch(explain(failure));
    }
  };

/** Resolves with whether the account is linked. */
export const finishLinking =
  (onDone?: () => unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    const { auth, profile } = getState();
    const { redirectUrl, authId: authid, provider } = auth;
    if (isDeclined(redirectUrl)) return false;
    try {
      const link = submitSocialAccountBinding({
        headers: { source: 'app', authid, provider },
        params: redirectUrl.slice(CONST.url.redirectUrlCIAM.length + 1),
        profileId: String(profile.id),
      });
      await dispatch(underCover(link));
      await dispatch(underCover(briefly(getProfile())));
    } catch (failure) {
      if (!(await dispatch(explain(failure)))) return false;
    }
    dispatch(
      showPopup({
        type: 'successUpdate',
        title: 'popup.titleChangeProfileSuccess',
        desc: 'popup.descChangeProfileSuccess',
        onPressLeft: onDone,
      }),
    );
    return true;
  };
