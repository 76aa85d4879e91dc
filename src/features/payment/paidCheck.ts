import { Analytic } from '@/analytics/Analytic';
import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isHttpError, isServersOwn } from '@/api/failures';
import type { ApiResponseBody } from '@/api/types';
import { showPopup } from '@/components';
import { fetchOrderDetail, saysExpired } from '@/features/orders/actions';
import { transformerOrderDetail, type OrderDetailAnswer } from '@/features/orders/records';
import { AppRouteReset } from '@/navigation/reference';
import type { RouteParams } from '@/navigation/routes';
import { isOpen, keptPayments, notedPayments, openPayments, type OpenPayment } from '@/store/openPayments';
import { setOrder, setOrderDetail, setOrderIdSelected, type OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import {
  getOrderPaymentType,
  getStatusOrderGift,
  getStatusPaymentSuccess,
  getStatusRequestGift,
  getStatusRequestSimActiveUser,
  getStatusRoduz,
  hasPaymentEndedUnpaid,
  isCalledFailed,
} from '@/utils/orderStatus';
import { getBooleanValue, handleAsync } from '@/utils/values';
import { channelOf } from './channels';
import { ORDER_PAID, PAYMENT_NOT_SENT, PAYMENT_UNCHECKED } from './failures';
import { noteOpenPayment, settlePayment } from './openPayments';
import { earlierPaymentPopup, otherPaymentWaitingPopup, otherWalletPopup, paymentUncheckedPopup } from './popups';

export type Finding =
  { verdict: 'paid'; detail: OrderDetail } | { verdict: 'unpaid' | 'unchecked'; detail?: OrderDetail };

// A failure, a dead session and maintenance. Any other status is about the order: it has expired, or is unknown.
const SAYS_NOTHING = ['', '0', '1003', '10003', '10099'];

export const currentOrderId = ({ order }: RootState) => order.orderIdSelected || order.detail?.order_id;

/**
 * The kind of order that the server is asked for. The wait for a wallet's app, the return from ShopeePay and the result's page
 * have functions of their own: each judges by what it knows, and the server counts on each as it is. So don't merge them. This
 * one goes by the order itself, as an open payment may be asked about when the draft is gone.
 */
export function orderTypeForPaidCheck({ order: { detail }, profile }: RootState) {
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
    const request = { headers, isShowDefaultErrorPopup: false, failsOn: isHttpError };
    const answer = await API.getOrderDetail<OrderDetailAnswer>(request);
    if (!isServersOwn(answer) || SAYS_NOTHING.includes(String(answer.status ?? ''))) return { verdict: 'unchecked' };
    if (!isSuccess(answer)) return { verdict: 'unpaid' };

    const detail = transformerOrderDetail(answer);
    if (orderId && detail.order_id !== orderId) return { verdict: 'unchecked' };
    return { verdict: getStatusPaymentSuccess(detail) ? 'paid' : 'unpaid', detail };
  } catch (failure) {
    return { verdict: saysExpired(failure) ? 'unpaid' : 'unchecked' };
  }
}

/** The server may hold one of these in its place, as after an answer that was lost or came too late. */
export function newerOrders(state: RootState) {
  const { placed } = state.payment;
  const own = placed.findLastIndex(({ orderId }) => orderId === currentOrderId(state));
  return placed.slice(own + 1).filter(({ shelf }) => shelf === placed[own]?.shelf);
}

export const mayBeReplaced = (state: RootState) => newerOrders(state).length > 0;

/**
 * What may have paid the order on the screen: its own payment first, then those for orders that it has replaced. After an hour, or
 * when it was made on another phone, only the order's rows tell of its own payment. And a user who has read elsewhere that it was
 * paid may come back to a form that still asks for it.
 */
export function ownPayments(state: RootState): OpenPayment[] {
  const orderId = currentOrderId(state);
  if (!orderId) return [];
  const { detail } = state.order;
  const hasRows = detail?.order_id === orderId && Boolean(detail.payment?.length);
  const isBegun = hasRows || Object.hasOwn(state.paymentChanges.orders, orderId);
  const own = openPayments(state).find(payment => payment.orderId === orderId);
  const replaced = keptPayments(state).filter(payment => payment.shownAs === orderId && payment.orderId !== orderId);
  if (!own && !isBegun) return replaced;
  return [own ?? { orderId, orderType: orderTypeForPaidCheck(state), shownAs: orderId }, ...replaced];
}

function weightiest(findings: Finding[]): Finding {
  const has = (verdict: Finding['verdict']) => findings.find(finding => finding.verdict === verdict);
  return has('paid') ?? has('unchecked') ?? findings[0] ?? { verdict: 'unpaid' };
}

const askAbout = (payments: OpenPayment[]) =>
  Promise.all(
    payments.map(async (payment): Promise<Finding> => {
      const finding = await askWhetherPaid(payment);
      return finding.verdict === 'unchecked' && !isOpen(payment) ? { verdict: 'unpaid' } : finding;
    }),
  );

export const findPayment = async (state: RootState) => weightiest(await askAbout(ownPayments(state)));

/** For an order that has just been loaded: a payment can still arrive for one that it has replaced. */
export const findLatePayment = async (state: RootState) =>
  weightiest(await askAbout(ownPayments(state).filter(({ orderId }) => orderId !== currentOrderId(state))));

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

export const takeUpOrder =
  (detail: OrderDetail): Thunk =>
  async dispatch => {
    // By the draft's id the result page knows a gift, and the errand in view may have been about something else.
    dispatch(setOrder({ orderId: detail.order_id }));
    dispatch(setOrderIdSelected(detail.order_id));
    dispatch(setOrderDetail(detail));
  };

export const openPaidOrder =
  (detail: OrderDetail, paymentType?: string): Thunk =>
  async dispatch => {
    await dispatch(takeUpOrder(detail));
    await dispatch(navigateToPaymentConfirmation(paymentType || getOrderPaymentType(detail)));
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

/**
 * The paid check. Resolves when the order is known to be unpaid, with all that was begun for it; else it rejects with a failure
 * that `isHandled`.
 */
export const stopIfPaid = (): Thunk<OpenPayment[]> => async (dispatch, getState) => {
  const payments = ownPayments(getState());
  const findings = await askAbout(payments);
  await dispatch(stopUnlessUnpaid(weightiest(findings)));
  return payments.map((payment, index) => ({
    ...payment,
    isWarnedOf: payment.isWarnedOf || isCalledFailed(findings[index].detail),
  }));
};

/** For a page that the user comes back to: the payment may have gone through meanwhile. */
export const openResultIfPaid = (): Thunk => async (dispatch, getState) => {
  const finding = await findPayment(getState());
  if (finding.verdict === 'paid') await dispatch(openPaidOrder(finding.detail));
};

/** By month, which `key` lists newest first. */
type Purchases = ApiResponseBody<{
  key?: string[];
  data?: Record<string, { order_id: string; status?: string | null }[]> | null;
} | null>;

/** Only the history of purchases, newest first, tells what was paid on another phone. */
const findLastPurchase =
  (order_type: string): Thunk<OrderDetail | undefined> =>
  async (dispatch, getState) => {
    const headers = { msisdn: getState().profile.phone, 'Api-Version': 2 };
    const { data: history } = await API.transactionHistory<Purchases>({ headers, params: { per_page: 20, page: 1 } });
    const purchases = (history?.key ?? []).flatMap(month => history?.data?.[month] ?? []);
    const order_id = purchases.find(({ status }) => status?.toLowerCase() === 'success')?.order_id;
    if (!order_id) return undefined;
    const detail = await dispatch(fetchOrderDetail({ headers: { order_type, order_id, bss_order_id: order_id } }));
    // An earlier line may have bought packages. A first SIM card's order carries the chosen number.
    const bringsSim = order_type === ORDER_REQUEST_SIM || getStatusRoduz(detail);
    return bringsSim && getStatusPaymentSuccess(detail) ? detail : undefined;
  };

/** Holds the order that has paid for a SIM card, and resolves with it. A newer one has replaced it, and may have lapsed. */
export const takeUpPaidOrder =
  (orderType: string): Thunk<OrderDetail | undefined> =>
  async (dispatch, getState) => {
    const findings = await askAbout(notedPayments(getState()));
    // The order of an earlier line, which has lapsed since, may still be known too.
    const noted = findings.findLast(({ verdict }) => verdict === 'paid')?.detail;
    const paid = noted ?? (await handleAsync(dispatch(inSilence(findLastPurchase(orderType)))))[0];
    if (paid) await dispatch(takeUpOrder(paid));
    return paid;
  };

/** Opens the result of an order that was paid after the one in view had replaced it. */
export const openLatePayment = (): Thunk => async (dispatch, getState, visit) => {
  const finding = await findLatePayment(getState());
  // Whoever has left may be paying for something else by now, whose order it would replace.
  if (finding.verdict === 'paid' && visit.isHere()) await dispatch(openPaidOrder(finding.detail));
};

/** Whether a wallet that was opened before can still take the money for what is about to be paid in another way. */
function canWalletStillPay({ detail }: Finding, { order }: RootState) {
  const channel = channelOf(getOrderPaymentType(detail));
  const isSameAgain =
    detail?.order_id === order.detail?.order_id && channel === channelOf(order.draft.payment?.type?.toLowerCase());
  return channel?.kind === 'wallet' && !hasPaymentEndedUnpaid(detail) && !isSameAgain;
}

export const noteWarning = (): Thunk => async (dispatch, getState) => {
  for (const payment of ownPayments(getState())) await dispatch(noteOpenPayment({ ...payment, isWarnedOf: true }));
};

/**
 * Right before money moves. Besides the order on the screen it asks about every other open payment, since somebody who
 * has read "failed" may be buying something in its place. For one that was paid the user reads so, and pays on at will.
 * The same for a wallet that may yet be paid.
 */
export const stopIfAnyPaid = (): Thunk => async (dispatch, getState) => {
  const state = getState();
  if (state.payment.requestErrand !== null) {
    dispatch(showPopup(otherPaymentWaitingPopup));
    throw PAYMENT_NOT_SENT;
  }
  const own = ownPayments(state);
  const others = openPayments(state).filter(({ orderId }) => !own.some(payment => payment.orderId === orderId));
  const [ownFindings, otherFindings] = await Promise.all([askAbout(own), askAbout(others)]);
  await dispatch(stopUnlessUnpaid(weightiest(ownFindings)));

  const arrived = otherFindings.flatMap(({ verdict, detail }) => (verdict === 'paid' ? [detail] : []));
  if (arrived.length > 0) {
    const settle = () => arrived.forEach(({ order_id }) => void dispatch(settlePayment(order_id)));
    dispatch(showPopup(earlierPaymentPopup(arrived, settle)));
    throw PAYMENT_NOT_SENT;
  }
  await dispatch(stopUnlessUnpaid(weightiest(otherFindings)));

  if (own.some((payment, index) => !payment.isWarnedOf && canWalletStillPay(ownFindings[index], state))) {
    dispatch(showPopup(otherWalletPopup(() => dispatch(noteWarning()))));
    throw PAYMENT_NOT_SENT;
  }
};
