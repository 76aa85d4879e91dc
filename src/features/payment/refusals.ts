import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { showFailure, showPopup } from '@/components';
import { wholeAmount } from '@/features/orders/amounts';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { setLoading } from '@/store/slices/modal';
import type { AppDispatch, Thunk } from '@/store/types';
import { CREDIT_NOT_ENOUGH, EWALLET_NOT_ENOUGH, PAYMENT_NOT_FOUND } from '@/utils/constants';
import { isHandled, isRefusal, isVoucherRefusal, refusalCode } from './failures';
import { unknownMethodPopup, type PaymentPopup } from './popups';

type Test = (failure: unknown) => boolean;
type Reaction = (failure: unknown, dispatch: AppDispatch) => unknown;
type Row = [Test, Reaction];

export interface RefusalHandlers {
  /** The page shows `unusableVoucherPopup` with its own buttons. */
  onVoucher: () => unknown;
  /** The sold-out items stand in the refusal's `data.campaigns`. */
  onSoldOut: (refusal: unknown) => unknown;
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

const unknownMethod: Row = [is(PAYMENT_NOT_FOUND), shows(unknownMethodPopup)];
const isSoldOut = hasCode('ERRFS-0009');

const STATUS_EXPIRED = 3;
const isExpired: Test = failure =>
  isRefusal(failure) && (failure.is_expired === 1 || failure.status === STATUS_EXPIRED);

const commonRows: Row[] = [
  unknownMethod,
  [isExpired, (_, dispatch) => dispatch(expiredOrderHandler())],
  [
    is(CREDIT_NOT_ENOUGH),
    shows({ title: 'popup.title.transferCreditNotEnough', desc: 'popup.desc.transferCreditNotEnough' }),
  ],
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
  [
    failure => refusalCode(failure) !== '',
    shows({ title: 'otp.popup.failedTitle', desc: 'otp.popup.failedDesc', leftButtonTitle: 'otp.popup.failedBtn' }),
  ],
];

/** The first row that fits decides; without one the generic popup shows. */
const react =
  (failure: unknown, rows: Row[], report?: () => unknown): Thunk =>
  async dispatch => {
    if (isHandled(failure)) return;
    dispatch(setLoading(false));
    report?.();
    const reaction = rows.find(([fits]) => fits(failure))?.[1] ?? showsGeneric;
    reaction(failure, dispatch);
  };

/** The checkout and the renew payment page. */
export const showRenewRefusal = (failure: unknown, { onVoucher, onSoldOut }: RefusalHandlers) =>
  react(
    failure,
    [
      [isVoucherRefusal, () => onVoucher()],
      [isSoldOut, () => onSoldOut(failure)],
      [() => refusalCode(failure) === 'SC0001' || refusalCode(failure).includes('ERRFS'), showsGeneric],
      ...commonRows,
    ],
    () => isVoucherRefusal(failure) || dynatrace.userFailPayment(failure),
  );

export const showJoinRefusal = (failure: unknown, { onVoucher, onSoldOut }: RefusalHandlers) =>
  react(failure, [unknownMethod, [isSoldOut, () => onSoldOut(failure)], [isVoucherRefusal, () => onVoucher()]], () =>
    dynatrace.userFailPaymentRoduz(failure),
  );

/** A subscription is never on sale. */
export const showSubscriptionRefusal = (failure: unknown, { onVoucher }: Pick<RefusalHandlers, 'onVoucher'>) =>
  react(failure, [[isVoucherRefusal, () => onVoucher()], [hasCode('SC0001'), showsGeneric], ...commonRows]);

/** The pages without vouchers and flash sales: a SIM request, a redeem. */
export const showPlainRefusal = (failure: unknown) => react(failure, commonRows);
