import { Analytic } from '@/analytics/Analytic';
import { isRecord } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { once, showFailure, showingFailure, showPopup, type PopupFor } from '@/components';
import { AppRoutePush, AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, RouteConstant } from '@/navigation/routes';
import { setTokenUncertain } from '@/store/slices/api';
import type { Thunk } from '@/store/types';
import { codeRefusalPopup, type CodeActions } from '../code/codePopups';
import { getProfileByToken } from '../lostToken';
import { getUnbindDelete, getUnbindOTP, postUnbindOTPSubmit } from './actions';

/** The reports name this account whichever one is being removed. */
export const reportedAccount = { account: 'apple' };

const providers = ['facebook', 'apple', 'google'];

const transformSource = (source: string) => providers.find(name => source.toLowerCase().includes(name)) ?? 'google';

const isTooSoon = (failure: unknown) => isRecord(failure) && String(failure.status_code) === '30600';

const tellFailure = (failure: unknown) => showFailure('removing the e-mail', failure);

function tellCodeRefusal(failure: unknown, actions?: CodeActions) {
  if (!isRecord(failure) || String(failure.status) !== '0') return tellFailure(failure);
  const popup = codeRefusalPopup(failure.status_code, failure.remaining_time, actions);
  return showPopup(isTooSoon(failure) ? { ...popup, title: 'otp.popup.failedWithin3MinutesTitle' } : popup);
}

/** Resolves with whether the step succeeded. */
const attempt =
  (step: Thunk<unknown>, popupFor: PopupFor = tellFailure): Thunk<boolean> =>
  dispatch =>
    dispatch(showingFailure(popupFor, underCover(step))).then(
      () => true,
      () => false,
    );

const showSuccess = () => AppRouteReset({ index: 0, routes: [{ name: RouteConstant.UNBINDSUCCESS }] });

export const requestUnbindCode = (actions?: CodeActions) =>
  attempt(getUnbindOTP(), failure => tellCodeRefusal(failure, actions));

export const startUnbinding = (): Thunk => async (dispatch, _, visit) => {
  let isCodeUncertain = false;
  const getFirstCode: Thunk<unknown> = dispatch =>
    dispatch(getUnbindOTP()).catch((failure: unknown) => {
      // Whoever has stepped back from the code's page still has a code in hand.
      if (!mayHaveArrived(failure) && !isTooSoon(failure)) throw failure;
      isCodeUncertain = true;
    });
  if (!(await dispatch(attempt(getFirstCode, failure => tellCodeRefusal(failure))))) return;
  Analytic.onClickConfirmTnCDeleteAccount();
  if (visit.isHere()) AppRoutePush(RouteConstant.UNBINDOTP, { isCodeUncertain });
};

/** A right code is spent at once, so after a lost answer no other try could succeed. */
const removal = (step: Thunk) =>
  once({
    deed: 'remove-email',
    async act(dispatch) {
      try {
        await dispatch(step);
        return true;
      } catch (failure) {
        if (mayHaveArrived(failure)) dispatch(setTokenUncertain(true));
        throw failure;
      }
    },
    look: async dispatch => Boolean((await dispatch(getProfileByToken())).email),
    resultOf: (hadEmail, hasEmail) => (hadEmail && !hasEmail) || undefined,
  });

/** An account that is not activated has no number yet to send a code to. */
export const unbindWithoutCode = (): Thunk => async dispatch => {
  if (await dispatch(attempt(removal(getUnbindDelete())))) showSuccess();
};

export const checkUnbindCode =
  (otp: string, actions: CodeActions): Thunk =>
  async (dispatch, getState) => {
    const { id, source } = getState().profile;
    const step = postUnbindOTPSubmit({
      body: { otp },
      headers: { provider: transformSource(source) },
      profileId: String(id),
    });
    if (await dispatch(attempt(removal(step), failure => tellCodeRefusal(failure, actions)))) showSuccess();
  };

export const askToConfirmUnbinding =
  (onConfirm: () => void): Thunk =>
  async dispatch => {
    Analytic.onClickConfirmOTPDeleteAccount(reportedAccount);
    Analytic.onLoadUnbindWarningLoad(reportedAccount);
    dispatch(
      showPopup({
        title: 'ubindAccount.popup.titleConfirm',
        desc: 'ubindAccount.popup.descConfirm',
        leftButtonTitle: 'ubindAccount.button.sure',
        rightButtonTitle: 'ubindAccount.button.cancel',
        onPressLeft() {
          Analytic.onClickConfirmUnbindWarning(reportedAccount);
          onConfirm();
        },
        onPressRight: () => Analytic.onClickCancelUnbindWarning(reportedAccount),
      }),
    );
  };

export const cancelUnbinding = (): Thunk => async (_, getState) => {
  const { PROFILE, EDITPROFILE } = RouteConstant;
  Analytic.onClickCancelOTPDeleteAccount(reportedAccount);
  AppRouteReset({
    index: 2,
    routes: [{ name: homeRouteOf(getState().profile) }, { name: PROFILE }, { name: EDITPROFILE }],
  });
};
