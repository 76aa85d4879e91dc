import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { showPopup } from '@/components';
import { isCreditShort } from '@/features/payment/balances';
import { getLeastCredit, notEligiblePopup } from '@/features/payment/creditCode/giftRefusals';
import { refusalCode, refusalMessage } from '@/features/payment/failures';
import { creditShortPopup, type PaymentPopup } from '@/features/payment/popups';
import { knownCredit } from '@/features/quota/credit';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { numberWithSeparator } from '@/utils/numbers';
import { isCreditOnOrder } from '@/utils/orderStatus';

const creditMissingPopup: PaymentPopup = {
  ...creditShortPopup,
  leftButtonTitle: 'button.otherPaymentMethod',
  onPressLeft: () => Analytic.onClickConfirmPopUpCreditNotEnough(),
};

const restMissingPopup = (amount: number): PaymentPopup => ({
  title: 'popup.title.transferCreditMinimum',
  desc: 'popup.desc.transferCreditMinimum',
  descParams: { amount: numberWithSeparator(amount) },
  leftButtonTitle: 'button.otherPaymentMethod',
  onPressLeft: () => Analytic.onClickConfirmPopUpCreditMinimum(),
});

const isPaidWithCredit = ({ order }: RootState) => order.draft.payment?.type === PAYMENT_PULSA;

/** Credit that goes from one balance to another, for a fee. */
export const isBalanceTransfer = (state: RootState) => isPaidWithCredit(state) && isCreditOnOrder(state.order.detail);

/** What remains of the payer's credit. A balance that could not be loaded is the server's to judge. */
const creditAfter = (state: RootState) => {
  const { detail, giftDetail } = state.order;
  return (knownCredit(state) ?? Infinity) - (detail?.payment_amount ?? 0) - (giftDetail.creditFee ?? 0);
};

/** Says that the credit does not do, or that less than `least` would remain of it. */
const showShortage =
  (least = 0): Thunk =>
  async (dispatch, getState) => {
    const rest = creditAfter(getState());
    if (rest >= 0 && rest < least) {
      Analytic.onLoadPopUpCreditMinimum();
      dispatch(showPopup(restMissingPopup(least)));
    } else {
      Analytic.onLoadPopUpCreditNotEnough();
      dispatch(showPopup(creditMissingPopup));
    }
  };

/** False when it has shown the user that a balance transfer would take more than there is. */
export const validationCreditTransfer = (): Thunk<boolean> => async (dispatch, getState) => {
  const { minBalanceAfterTransfer } = getState().order.giftDetail;
  const leavesTooLittle = (state: RootState) => creditAfter(state) < minBalanceAfterTransfer;
  if (!isBalanceTransfer(getState()) || !(await dispatch(isCreditShort(leavesTooLittle)))) return true;
  await dispatch(showShortage(minBalanceAfterTransfer));
  return false;
};

/** True when it has told the user why the gift cannot be given. */
export const explainGiftRefusal =
  (failure: unknown): Thunk<boolean> =>
  async (dispatch, getState) => {
    const message = refusalCode(failure) ? '' : refusalMessage(failure);
    if (!message) return false;
    if (message === 'max_count_gift') {
      dispatch(showPopup(notEligiblePopup));
      return true;
    }
    if (message === 'low_balance_gift') {
      if (!isBalanceTransfer(getState())) return false;
      await dispatch(showShortage(await dispatch(getLeastCredit())));
      return true;
    }
    const isTooMuch = isCreditShort(state => creditAfter(state) < 0);
    const isShort = isPaidWithCredit(getState()) && (await dispatch(underCover(isTooMuch)));
    if (isShort) await dispatch(showShortage());
    return isShort;
  };
