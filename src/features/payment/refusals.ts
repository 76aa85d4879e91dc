import { Analytic } from '@/analytics/Analytic';
import { showFailure, showPopup } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { expiredOrderHandler, soldOutItemsOf, type SoldOutItem } from '@/features/orders/orderHelper';
import type { OrderDetail } from '@/store/slices/order';
import type { AppDispatch, Thunk } from '@/store/types';
import { CREDIT_NOT_ENOUGH, EWALLET_NOT_ENOUGH, PAYMENT_NOT_FOUND, PAYMENT_PULSA } from '@/utils/constants';
import { isCreditUsedUp } from './balances';
import { isHandled, isOrderExpired, isRefusal, isSoldOut, isVoucherRefusal, refusalCode } from './failures';
import { creditShortPopup, unknownMethodPopup, type PaymentPopup } from './popups';

type Test = (failure: unknown) => boolean;
type Reaction = (failure: unknown, dispatch: AppDispatch) => unknown;

interface Offers {
  onVoucher?: false | (() => unknown);
  onSoldOut?: (items: SoldOutItem[]) => unknown;
  untoldCodes?: RegExp;
}

const is =
  (text: string): Test =>
  failure =>
    failure === text;
const hasCode =
  (...codes: string[]): Test =>
  failure =>
    codes.includes(refusalCode(failure));
const shows =
  (popup: PaymentPopup): Reaction =>
  (_, dispatch) =>
    dispatch(showPopup(popup));
const showsGeneric: Reaction = (failure, dispatch) => dispatch(showFailure('payment', failure));

const showsUnknownCode = shows({
  title: 'otp.popup.failedTitle',
  desc: 'otp.popup.failedDesc',
  leftButtonTitle: 'otp.popup.failedBtn',
});

const showsBlockPeriod: Reaction = (failure, dispatch) => {
  Analytic.onLoadBlockPeriodOTP();
  dispatch(
    showPopup({
      title: 'otp.popup.threeTimesSubmitTitle',
      desc: 'otp.popup.threeTimesSubmitDesc',
      descParams: { minutes: isRefusal(failure) ? wholeAmount(failure.block_remaining) : 0 },
      leftButtonTitle: 'otp.popup.threeTimesSubmitBtn',
      onPressLeft: () => Analytic.onPressBlockPeriodOTP(),
    }),
  );
};

const reactions = ({ onVoucher, onSoldOut, untoldCodes }: Offers, detail: OrderDetail | null): [Test, Reaction][] => [
  [failure => Boolean(onVoucher) && isVoucherRefusal(failure), () => onVoucher && onVoucher()],
  [failure => Boolean(onSoldOut) && isSoldOut(failure), failure => onSoldOut?.(soldOutItemsOf(failure, detail))],
  [is(PAYMENT_NOT_FOUND), shows(unknownMethodPopup)],
  [isOrderExpired, (_, dispatch) => dispatch(expiredOrderHandler())],
  [failure => Boolean(untoldCodes?.test(refusalCode(failure))), showsGeneric],
  [is(CREDIT_NOT_ENOUGH), shows(creditShortPopup)],
  [
    is(EWALLET_NOT_ENOUGH),
    shows({
      type: 'balanceNotEnough',
      title: 'linkPayment.popup.notEnoughBalance.title',
      desc: 'linkPayment.popup.notEnoughBalance.description',
      leftButtonTitle: 'linkPayment.popup.notEnoughBalance.button.ok',
    }),
  ],
  [hasCode('6000', '6001'), showsBlockPeriod],
  [
    hasCode('30600'),
    shows({
      title: 'otp.popup.failedWithinMinutesTitle',
      desc: 'otp.popup.failedWithinMinutesDesc',
      descParams: { minutes: 0 },
      leftButtonTitle: 'otp.popup.failedWithinMinutesBtn',
    }),
  ],
  [failure => refusalCode(failure) !== '', showsUnknownCode],
];

/** The first reaction that fits decides; without one the generic popup shows. */
export const showRefusal =
  (failure: unknown, offers: Offers = {}): Thunk =>
  async (dispatch, getState) => {
    if (isHandled(failure)) return;
    const { detail, draft } = getState().order;
    const reaction = reactions(offers, detail).find(([fits]) => fits(failure))?.[1] ?? showsGeneric;
    const saysNothing = isRefusal(failure) && (reaction === showsGeneric || reaction === showsUnknownCode);
    const isCredit = draft.payment?.type === PAYMENT_PULSA;
    if (saysNothing && isCredit && (await dispatch(isCreditUsedUp))) dispatch(showPopup(creditShortPopup));
    else reaction(failure, dispatch);
  };
