import { Analytic } from '@/analytics/Analytic';
import { markSession } from '@/api/staleRequests';
import { underCover } from '@/api/underCover';
import { holdingBackKey, offeringRetry, showFailure, showPopup } from '@/components';
import { showAtHome } from '@/features/settings/atHome';
import { AppGetCurrentPage, AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import { setProvider } from '@/store/slices/auth';
import { setLoading } from '@/store/slices/modal';
import type { AppDispatch, Thunk } from '@/store/types';
import { ACC_REGISTERED } from '@/utils/constants';
import { postAuthHandler, type LoginOrigin } from './afterLogin';
import { isDeclined } from './callback';
import {
  EMAIL_NOT_FOUND,
  getCiamAccessToken,
  getCiamCode,
  getCiamLogin,
  getCiamTokenId,
  socmedAuth,
} from './identityActions';
import { reportFailure } from './loginReports';
import { openProviderPage } from './providerPage';

const emailPopup = { type: 'shock', title: 'auth.popup.errEmail.title', desc: 'auth.popup.errEmail.desc' };

function giveUp(dispatch: AppDispatch, tag: string, error: unknown, retry?: () => unknown) {
  reportFailure(tag, error);
  dispatch(setLoading(false));
  if (error === EMAIL_NOT_FOUND) {
    dispatch(showPopup(emailPopup));
  } else {
    Analytic.onErrorResponseAPI({ error_name: 'AuthMenu_err', error });
    const cause = 'login by a social account';
    dispatch(retry ? showPopup({ cause, failure: error, ...offeringRetry(retry) }) : showFailure(cause, error));
  }
}

export const socmedAuthHandler =
  (provider: string, isSelectBundle = false): Thunk =>
  async dispatch => {
    try {
      dispatch(setProvider(provider));
      const page = await dispatch(underCover(socmedAuth({ headers: { source: 'app', provider } })));
      await dispatch(openProviderPage(page, { isLinking: false, isSelectBundle }));
    } catch (error) {
      giveUp(dispatch, 'AuthMenu_socmedAuthHandler_err_', error);
    }
  };

/** A social account that was never linked to the user's number makes an empty one, where number and quota seem gone. */
const tellIfWithoutNumber =
  (provider: string): Thunk =>
  async (dispatch, getState) => {
    const isAtHome = AppGetCurrentPage() === RouteConstant.DASHBOARDIJOIN;
    if (!isAtHome || getState().profile.accountStatus !== ACC_REGISTERED) return;
    const hasSessionEnded = markSession();
    const popup = showPopup({
      type: 'unknown',
      title: 'auth.popup.noNumber.title',
      titleParams: { provider: provider.charAt(0).toUpperCase() + provider.slice(1) },
      desc: 'auth.popup.noNumber.desc',
      rightButtonTitle: 'auth.popup.noNumber.button',
      onPressRight: () => AppRouteNavigate(RouteConstant.AUTHMENU, { isLogin: true }),
    });
    await dispatch(showAtHome('account', async dispatch => void (hasSessionEnded() || dispatch(popup))));
  };

/** What the steps of a login have brought so far. A provider may take each id and code only once. */
type Progress = { url?: string; refreshToken?: string };

/** Finishes the attempt in `auth`: a social account's after its callback, or that of a number without an account. */
export const getCiamProfileHandler =
  (origin: LoginOrigin, progress: Progress = {}): Thunk =>
  async (dispatch, getState) => {
    const { provider, authId, redirectUrl, msisdnTokenId } = getState().auth;
    const isByNumber = provider === 'phone';
    if (!isByNumber && isDeclined(redirectUrl)) return;

    const headers = { source: 'app', provider };
    try {
      // `postAuthHandler` lowers it on its way to the next page.
      dispatch(setLoading(true));
      const tokenId = isByNumber
        ? msisdnTokenId
        : await dispatch(getCiamTokenId({ url: redirectUrl, headers: { ...headers, authid: authId } }));
      progress.url ??= await dispatch(getCiamCode({ headers, params: { csrf: tokenId } }));
      progress.refreshToken ??= (await dispatch(getCiamAccessToken({ url: progress.url, headers }))).refreshToken;
      await dispatch(getCiamLogin({ headers: { Authorization: `Bearer ${progress.refreshToken}` } }));
      await dispatch(postAuthHandler(origin));
      if (origin.isLogin && !isByNumber) void dispatch(tellIfWithoutNumber(provider));
    } catch (error) {
      const isLost = typeof error === 'string' && error.endsWith('_err');
      const retry = () => dispatch(holdingBackKey(getCiamProfileHandler(origin, progress)));
      giveUp(dispatch, 'AuthMenu_getCiamProfileHandler_err_', error, isByNumber && isLost ? retry : undefined);
    }
  };
