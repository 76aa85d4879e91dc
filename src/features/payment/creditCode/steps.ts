import { checkCode } from '@/features/auth/code/checking';
import type { CodeActions } from '@/features/auth/code/codePopups';
import type { Thunk } from '@/store/types';
import { getOtpForPulsa, getPaymentUrl, isCodeAccepted, validateOtpPulsa } from '../actions';
import { openPaymentResult } from '../paidCheck';
import { showCodeRefusal } from './codePopups';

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

export const confirmAndPay =
  (token: string, url: string | undefined, actions: CodeActions, unanswered: { current: string }): Thunk =>
  async dispatch => {
    const { answer, wasTaken } = await dispatch(checkCode(token, validateOtpPulsa(token), unanswered));
    if (isCodeAccepted(answer) || wasTaken) await dispatch(payByCredit(url));
    else dispatch(showCodeRefusal(answer, actions));
  };
