import { mayHaveArrived } from '@/api/failures';
import type { CodeActions } from '@/features/auth/code/codePopups';
import type { Thunk } from '@/store/types';
import { getOtpForPulsa, getPaymentUrl, isCodeAccepted, validateOtpPulsa } from '../actions';
import { refusalCode } from '../failures';
import { openPaymentResult } from '../paidCheck';
import { CODE_EXPIRED, showCodeRefusal } from './codePopups';

/** Answers whether a new code is on its way. */
export const resendOtp =
  (actions: CodeActions): Thunk<boolean> =>
  async dispatch => {
    const answer = await dispatch(getOtpForPulsa());
    if (!isCodeAccepted(answer)) dispatch(showCodeRefusal(answer, actions));
    return isCodeAccepted(answer);
  };

export const payByCredit =
  (url?: string): Thunk =>
  async (dispatch, _, visit) => {
    await dispatch(getPaymentUrl({ url, voucher: 'carried' }));
    if (visit.isHere()) openPaymentResult();
  };

/** A code that the server has taken without an answer reads "expired" when it is sent again. */
export const confirmAndPay =
  (token: string, url: string | undefined, actions: CodeActions, unanswered: { current: string }): Thunk =>
  async dispatch => {
    const answer = await dispatch(validateOtpPulsa(token)).catch((failure: unknown) => {
      if (mayHaveArrived(failure)) unanswered.current = token;
      throw failure;
    });
    const wasTaken = unanswered.current === token && refusalCode(answer) === CODE_EXPIRED;
    if (isCodeAccepted(answer) || wasTaken) await dispatch(payByCredit(url));
    else dispatch(showCodeRefusal(answer, actions));
  };
