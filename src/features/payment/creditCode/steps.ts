import { isSuccess } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import { underCover } from '@/api/underCover';
import { checkCode } from '@/features/auth/code/checking';
import { isKnownRefusal, type CodeActions } from '@/features/auth/code/codePopups';
import type { Thunk } from '@/store/types';
import { handleAsync } from '@/utils/values';
import { getOtpForPulsa, getPaymentUrl, isCodeAccepted, validateOtpPulsa, type Cover } from '../actions';
import { isHandled, refusalCode } from '../failures';
import { noteNewerOrder } from '../newerOrder';
import { isStillPayable } from '../orderSteps';
import { currentOrderId, openPaymentResult, orderTypeForPaidCheck } from '../paidCheck';
import { keepVoucherDropped } from '../vouchers';
import { showCodeRefusal } from './codePopups';
import { codeTimeLeft, noteSentCode, noteSpentCode, RESEND_WAIT } from './codeTime';

const CODE_TOO_SOON = '30600';

/** Rejects unless a code is on its way, or may be: without an answer another one can be asked for at once. */
export const getFirstCode =
  (cover?: Cover): Thunk =>
  async (dispatch, getState) => {
    const [answer, failure = answer] = await handleAsync(dispatch(getOtpForPulsa(cover)));
    // Whoever has left the page still has a code in hand.
    const isSentAlready = refusalCode(answer) === CODE_TOO_SOON && codeTimeLeft(getState()) > 0;
    if (isSuccess(answer) || isSentAlready) return;
    await dispatch(noteNewerOrder(failure));
    if (!currentOrderId(getState()) || isHandled(failure) || !mayHaveArrived(failure)) throw failure;
    await dispatch(noteSentCode(Date.now() - RESEND_WAIT));
  };

/** The load brings a voucher back that the user has gone on without. */
const isOrderPayable: Thunk<boolean> = async (dispatch, getState) => {
  const hasNoVoucher = getState().order.draft.voucher === null;
  const isPayable = await dispatch(isStillPayable(orderTypeForPaidCheck(getState())));
  if (isPayable) dispatch(keepVoucherDropped(hasNoVoucher));
  return isPayable;
};

/** Answers whether a new code is on its way. */
export const resendOtp =
  (actions: CodeActions): Thunk<boolean> =>
  async dispatch => {
    const answer = await dispatch(getOtpForPulsa());
    if (isCodeAccepted(answer)) return true;
    // The order may have ended while the page was open.
    const isExplained = isKnownRefusal(refusalCode(answer));
    if (isExplained || (await dispatch(underCover(isOrderPayable)))) dispatch(showCodeRefusal(answer, actions));
    return false;
  };

export const payByCredit =
  (url?: string): Thunk =>
  async (dispatch, _, visit) => {
    await dispatch(getPaymentUrl({ url }));
    if (visit.isHere()) openPaymentResult();
  };

export const confirmAndPay = (
  token: string,
  url: string | undefined,
  actions: CodeActions,
  unanswered: { current: string },
): Thunk =>
  underCover(async dispatch => {
    // A code serves once, so the amount has to be right before.
    if (!(await dispatch(isOrderPayable))) return;
    const { answer, wasTaken } = await dispatch(checkCode(token, validateOtpPulsa(token), unanswered));
    if (!isCodeAccepted(answer) && !wasTaken) return void dispatch(showCodeRefusal(answer, actions));
    // Should the payment get no answer, the next press sends the same code, which reads "expired" by then.
    unanswered.current = token;
    await dispatch(noteSpentCode());
    await dispatch(payByCredit(url));
  });
