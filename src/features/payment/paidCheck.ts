import { Analytic } from '@/analytics/Analytic';
import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { asNewErrand, putOutOfMind, showPopup } from '@/components';
import { transformerOrderDetail, type OrderDetailAnswer } from '@/features/orders/records';
import { AppRouteReset } from '@/navigation/reference';
import type { RouteParams } from '@/navigation/routes';
import { setLoading } from '@/store/slices/modal';
import {
  clearOrderDetail,
  clearOrderIdSelected,
  setOrder,
  setOrderDetail,
  setOrderIdSelected,
  type OrderDetail,
} from '@/store/slices/order';
import { forgetPaymentAttempt, notePaymentAttempt, type PaymentAttempt } from '@/store/slices/payment';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import {
  getOrderPaymentType,
  getStatusOrderGift,
  getStatusPaymentSuccess,
  getStatusRequestGift,
  getStatusRequestSimActiveUser,
} from '@/utils/orderStatus';
import { getBooleanValue } from '@/utils/values';
import { isRefusal, ORDER_PAID, PAYMENT_UNCHECKED } from './failures';
import { paymentUncheckedPopup } from './popups';

export type Finding =
  { verdict: 'paid'; detail: OrderDetail } | { verdict: 'unpaid' | 'unchecked'; detail?: OrderDetail };

// A failure, a dead session and maintenance. Any other status is about the order: it has expired, or is unknown.
const SAYS_NOTHING = ['', '0', '1003', '10003', '10099'];

export const currentOrderId = ({ order }: RootState) => order.orderIdSelected || order.detail?.order_id;

export function orderTypeOf({ order: { detail }, profile }: RootState) {
  if (getStatusRequestGift(detail)) return 'request_gift';
  if (getStatusOrderGift(detail)) return 'gift';
  const isSimRequest =
    getStatusRequestSimActiveUser(detail) ||
    getBooleanValue(detail?.change_sim) ||
    (!profile.isActivated && profile.isOrderRequestSIM);
  return isSimRequest ? ORDER_REQUEST_SIM : undefined;
}

/** Stores nothing: `getOrderDetail` would overwrite a voucher that was just chosen. */
export async function askWhetherPaid({
  orderId,
  orderType,
}: {
  orderId?: string;
  orderType?: string;
}): Promise<Finding> {
  try {
    const headers = { order_id: orderId, order_type: orderType };
    const answer = await API.getOrderDetail<OrderDetailAnswer>({ headers, isShowDefaultErrorPopup: false });
    if (!isRefusal(answer) || SAYS_NOTHING.includes(String(answer.status ?? ''))) return { verdict: 'unchecked' };
    if (!isSuccess(answer)) return { verdict: 'unpaid' };

    const detail = transformerOrderDetail(answer);
    if (orderId && detail.order_id !== orderId) return { verdict: 'unchecked' };
    return { verdict: getStatusPaymentSuccess(detail) ? 'paid' : 'unpaid', detail };
  } catch {
    return { verdict: 'unchecked' };
  }
}

/** A payment can still arrive for an order that has been made anew since. The server may have dropped it, too. */
export async function findLatePayment(state: RootState): Promise<Finding> {
  const orderId = currentOrderId(state);
  const earlier = state.payment.attempts.filter(attempt => attempt.shownAs === orderId && attempt.orderId !== orderId);
  const findings = await Promise.all(earlier.map(askWhetherPaid));
  return findings.find(({ verdict }) => verdict === 'paid') ?? { verdict: 'unpaid' };
}

const OPEN_PAYMENT = 'payment:';
export const paymentOf = (orderId: string) => OPEN_PAYMENT + orderId;

/** A payment that was begun for another errand, and whose end the user has not been shown. */
async function findUnseenPayment({ api, payment }: RootState): Promise<Finding> {
  // A server that never tells of one must not keep the user from buying for as long as the app runs.
  const isOver = ({ orderId }: PaymentAttempt) => Number(api.deedMarks[paymentOf(orderId)]?.keptUntil) <= Date.now();
  const findings = await Promise.all(payment.attempts.filter(attempt => !isOver(attempt)).map(askWhetherPaid));
  const has = (verdict: Finding['verdict']) => findings.find(finding => finding.verdict === verdict);
  return has('paid') ?? has('unchecked') ?? { verdict: 'unpaid' };
}

/** The server may hold a newer one in its place, as after an answer that was lost or came too late. */
export function mayBeReplaced(state: RootState) {
  const { placed } = state.payment;
  const own = placed.findLastIndex(({ orderId }) => orderId === currentOrderId(state));
  return placed.slice(own + 1).some(({ shelf }) => shelf === placed[own]?.shelf);
}

/** What may have paid the order: a request of ours, or one that its own rows tell of. */
function attemptOn(state: RootState) {
  const orderId = currentOrderId(state);
  const { detail } = state.order;
  const isBegun = detail?.order_id === orderId && Boolean(detail?.payment?.length);
  const known = state.payment.attempts.find(attempt => attempt.orderId === orderId);
  return known ?? (orderId && isBegun ? { orderId, orderType: orderTypeOf(state), paymentType: '' } : undefined);
}

/** For an order that is about to be replaced. An earlier run of the app may have begun its payment. */
export const keepAttemptInMind = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const attempt = attemptOn(getState());
  if (attempt) dispatch(notePaymentAttempt(attempt));
};

export async function findPayment(state: RootState): Promise<Finding> {
  const attempt = attemptOn(state);
  const [own, late] = await Promise.all([attempt && askWhetherPaid(attempt), findLatePayment(state)]);
  return !own || (own.verdict !== 'paid' && late.verdict === 'paid') ? late : own;
}

type ResultParams = RouteParams['PAYMENTCONFIRMATION'];

export const openPaymentResult = (params?: ResultParams) =>
  AppRouteReset({ routes: [{ name: 'PAYMENTCONFIRMATION', params }] });

/** Reports the purchase of the order in the store and leaves for the result page. */
export const navigateToPaymentConfirmation =
  (paymentType?: string, params?: ResultParams): Thunk =>
  async (_, getState, visit) => {
    const { profile, order } = getState();
    void Analytic.onDidMountPaymentConfirmationPage({ profile, orderDetail: order.detail, paymentType });
    if (visit.isHere()) openPaymentResult(params);
  };

export const openPaidOrder =
  (detail: OrderDetail, paymentType?: string): Thunk =>
  async (dispatch, getState) => {
    const attempt = getState().payment.attempts.find(({ orderId }) => orderId === detail.order_id);
    // By the draft's id the result page knows a gift, and the errand in view may have been about something else.
    dispatch(setOrder({ orderId: detail.order_id }));
    dispatch(setOrderIdSelected(detail.order_id));
    dispatch(setOrderDetail(detail));
    await dispatch(navigateToPaymentConfirmation(paymentType || attempt?.paymentType || getOrderPaymentType(detail)));
  };

/** Resolves for an unpaid order only. */
export const stopUnlessUnpaid =
  (finding: Finding): Thunk =>
  async dispatch => {
    if (finding.verdict === 'unpaid') return;
    if (finding.verdict === 'paid') {
      await dispatch(openPaidOrder(finding.detail));
      throw ORDER_PAID;
    }
    dispatch(showPopup(paymentUncheckedPopup));
    throw PAYMENT_UNCHECKED;
  };

/** The paid check. Resolves when the order is known to be unpaid; else it rejects with a failure that `isHandled`. */
export const stopIfPaid = (): Thunk => async (dispatch, getState) =>
  dispatch(stopUnlessUnpaid(await findPayment(getState())));

/** An order of its own, whatever the errand before has ordered. */
const forgetFormerOrder = () => (dispatch: AppDispatch) => {
  dispatch(setOrder({ orderId: undefined, payment: null, voucher: null }));
  dispatch(setSelectedVoucherPaymentDraft(null));
  dispatch(clearOrderIdSelected());
  dispatch(clearOrderDetail());
};

/** Those that an earlier run of the app did not live to see answered. Of its own this one knows more. */
const recallPayments = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { api, payment } = getState();
  for (const [deed, mark] of Object.entries(api.deedMarks)) {
    const isKnown = payment.attempts.some(({ orderId }) => paymentOf(orderId) === deed);
    if (mark && deed.startsWith(OPEN_PAYMENT) && !isKnown) dispatch(notePaymentAttempt(mark.seen as PaymentAttempt));
  }
};

/** For an order that the user has seen to be paid: neither this run nor the next asks about it again. */
export const settlePayment =
  (orderId: string): Thunk =>
  dispatch => {
    dispatch(forgetPaymentAttempt(orderId));
    return dispatch(putOutOfMind(paymentOf(orderId)));
  };

/** For a press that chooses anew what is then ordered. Nobody is to buy a second time what may be paid already. */
export const orderAnew =
  <Result>(step: Thunk<Result>): Thunk<Result> =>
  async (dispatch, getState) => {
    dispatch(recallPayments());
    if (getState().payment.attempts.length > 0) {
      dispatch(setLoading(true));
      await dispatch(stopUnlessUnpaid(await findUnseenPayment(getState())));
    }
    return dispatch(
      asNewErrand(async run => {
        run(forgetFormerOrder());
        return run(step);
      }),
    );
  };
