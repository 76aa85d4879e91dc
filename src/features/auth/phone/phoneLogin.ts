import { Analytic } from '@/analytics/Analytic';
import { isSuccess } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { build } from '@/config/build';
import { setCiamAuthId, setMsisdnTokenId } from '@/store/slices/auth';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';
import { moveOn, subscribeUserToPush, type LoginOrigin } from '../afterLogin';
import { findAttempt, keepAttempt, renewKeptAttempt, resumeAttempt, voidingKept } from '../keptAttempt';
import { getOTP, validateOTP, type AcceptedCode } from './actions';
import { handlingError } from './refusalPopups';
import { limitNamedIn, refusalOfCheck, refusalOfRequest, waitingRefusal, type Refusal } from './refusals';

type Attempt = Pick<LoginOrigin, 'isSelectBundle'> & { number: string; isLogin: boolean };

const DEFAULT_RESEND_SECONDS = 300;

const headersFor = (number: string) => ({ msisdn: `0${number}`, 'X-Special-Login': build.HEADER_X_SPECIAL_LOGIN });

const refuse =
  (refusal: Refusal, { number, isLogin }: Attempt): Thunk<Refusal> =>
  async dispatch => {
    await renewKeptAttempt(number, refusal);
    dispatch(setLoading(false));
    await dispatch(handlingError(refusal, isLogin));
    return refusal;
  };

/** Asks for a code, unless the number has one that is still good. A refusal has had its popup when this resolves. */
export const requestOtp =
  (attempt: Attempt & { isResend: boolean; operator: string }): Thunk<Refusal | { kind: 'sent'; wait: number }> =>
  async dispatch => {
    const { number, isLogin, isSelectBundle, isResend, operator } = attempt;
    Analytic.onClickOtp({ isLogin, isResend, operator_type: operator });
    const sent = isResend ? undefined : await findAttempt(number);
    if (sent) {
      await dispatch(resumeAttempt(sent, isSelectBundle));
      return { kind: 'sent', wait: (sent.nextCodeAt ?? 0) - Date.now() };
    }
    try {
      const answer = await dispatch(underCover(voidingKept(number, getOTP({ headers: headersFor(number) }))));
      if (!isSuccess(answer)) return dispatch(refuse(waitingRefusal(answer), attempt));
      Analytic.onLoadOtpConfirmation({ isLogin });
      // The code that uses up a limit is still sent.
      if (limitNamedIn(answer)) await dispatch(handlingError(waitingRefusal(answer), isLogin));
      const wait = Number(answer.next_request ?? DEFAULT_RESEND_SECONDS) * 1000;
      await dispatch(keepAttempt({ number, isSelectBundle, nextCodeAt: Date.now() + wait }));
      return { kind: 'sent', wait };
    } catch (failure) {
      return dispatch(refuse(refusalOfRequest(failure), attempt));
    }
  };

/**
 * For a new number the login menu hears of the stored token before this resolves, and takes the loading cover over.
 * A repeat sends a code once more that got no answer: one that was taken then reads "expired".
 */
export const checkOtp =
  ({
    number,
    isLogin,
    isSelectBundle,
    otp,
    isRepeat,
    accepted,
  }: Attempt & { otp: string; isRepeat: boolean; accepted: AcceptedCode }): Thunk<
    Refusal | { kind: 'signedIn' } | { kind: 'newNumber' }
  > =>
  async (dispatch, getState) => {
    Analytic.onVerifyOtp({ isLogin });
    dispatch(setLoading(true));
    // The menu waits for a change, and after a failed sign-up the server may give the same token again.
    dispatch(setMsisdnTokenId(''));
    try {
      const headers = { otp, authid: getState().auth.authId, ...headersFor(number) };
      if (!(await dispatch(validateOTP({ headers }, accepted)))) return { kind: 'newNumber' };
    } catch (failure) {
      const refusal = refusalOfCheck(failure);
      if (refusal.authId) dispatch(setCiamAuthId(refusal.authId));
      const isLost = isRepeat && refusal.kind === 'timeout';
      const isUnanswered = mayHaveArrived(failure);
      return dispatch(
        refuse({ ...refusal, isUnanswered, ...(isLost && { kind: 'answer_lost' }) }, { number, isLogin }),
      );
    }
    void dispatch(subscribeUserToPush());
    await dispatch(moveOn({ isSelectBundle }));
    return { kind: 'signedIn' };
  };
