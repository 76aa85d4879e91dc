import { noStatus } from '@/api/failures';
import type { RequestPayload } from '@/api/types';
import { hasAmount, loweringVoucher } from '@/features/orders/amounts';
import { onBack } from '@/libraries';
import { openPayments } from '@/store/openPayments';
import { setOrderPayment, type OrderDetail, type PaymentRow } from '@/store/slices/order';
import { setRequestErrand } from '@/store/slices/payment';
import { notePaymentBegun } from '@/store/slices/paymentChanges';
import { errandInView } from '@/store/errands';
import { store } from '@/store/store';
import type { RootState, Thunk, Visit } from '@/store/types';
import { channelOf } from './channels';
import { isVoucherRefusal, ORDER_NOT_LOADED, PAYMENT_NOT_SENT, refusalCode } from './failures';
import { noteNewerOrder } from './newerOrder';
import { noteOpenPayment, settlePayment } from './openPayments';
import {
  findPayment,
  orderTypeForPaidCheck,
  ownPayments,
  stopIfAnyPaid,
  stopUnlessUnpaid,
  type Finding,
} from './paidCheck';

/** The order's id, the voucher's code and, without `url`, the chosen method's address are read when it is sent. */
export type PaymentRequest = Pick<RequestPayload, 'url' | 'headers' | 'body'>;

interface Channel<Answer> {
  send: (payload: RequestPayload) => Promise<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** What a lost answer has said, by the number or code that the order waits on since. */
  answerFrom?: (code: PaymentRow) => Answer;
  /** How the order is asked about after a failure, where one look right away would be too early. */
  checkAfter?: (failure: unknown, look: () => Promise<Finding>) => Promise<Finding>;
}

/** The order that the user sees with its amount. Any other is not to be paid. */
export function shownOrder({ order: { detail, orderIdSelected } }: RootState) {
  const isSelected = !orderIdSelected || orderIdSelected === detail?.order_id;
  return detail && isSelected && hasAmount(detail) ? detail : null;
}

export function orderOnScreen(state: RootState) {
  const order = shownOrder(state);
  if (!order) throw ORDER_NOT_LOADED;
  return order;
}

function payloadOf(state: RootState, { url, headers, body }: PaymentRequest): RequestPayload {
  const order = orderOnScreen(state);
  // Without the voucher that has lowered the order the server takes the full amount. Whoever drops it takes it out of the
  // draft; one that is only being chosen there has lowered nothing.
  const voucher_code = state.order.draft.voucher === null ? undefined : loweringVoucher(order)?.voucher_code;
  return {
    url: url ?? state.order.draft.payment?.url,
    headers: { voucher_code, ...headers, order_id: order.order_id },
    body,
    failsOn: noStatus,
    // The pipeline's popup would say "failed" before the check has had its word.
    isShowDefaultErrorPopup: false,
  };
}

/** `before` is the state in which the request was sent. A code that the order had by then may have been called off. */
function newCodeOf(found: OrderDetail | undefined, { order: before }: RootState) {
  const codes = found?.payment ?? [];
  const formerCodes = before.detail?.payment ?? [];
  const [code, former] = [codes.at(-1), formerCodes.at(-1)];
  const channel = channelOf(code?.payment_type.toLowerCase());
  const isAwaited = channel?.kind === 'code' || channel?.kind === 'cashtag';
  const isChosen = channel?.name === before.draft.payment?.type?.toLowerCase();
  const isNew =
    codes.length > formerCodes.length ||
    code?.payment_type !== former?.payment_type ||
    code?.payment_code !== former?.payment_code;
  return isAwaited && isChosen && isNew ? code : undefined;
}

/** Only the page that pays is held: a link or a message may have led away from it. */
async function holdingPage<Result>(errand: number, { isHere }: Visit, work: () => Promise<Result>) {
  const backKey = onBack(isHere);
  // Past the step's own dispatch: that one stores nothing for a step that is called off, and the hold would never end.
  store.dispatch(setRequestErrand(errand));
  try {
    return await work();
  } finally {
    backKey.remove();
    store.dispatch(setRequestErrand(null));
  }
}

/** Every request that can take money goes through here, with the paid check before it and after its failure. */
export const sendPayment =
  <Answer>(request: PaymentRequest, { send, isAccepted, answerFrom, checkAfter }: Channel<Answer>): Thunk<Answer> =>
  async (dispatch, getState, visit) => {
    await dispatch(stopIfAnyPaid());

    const state = getState();
    if (!visit.isHere() || state.payment.requestErrand !== null) throw PAYMENT_NOT_SENT;

    const payload = payloadOf(state, request);
    dispatch(setOrderPayment({ redirectUrl: '' }));
    const { order_id: orderId } = orderOnScreen(state);
    const earlier = openPayments(state).find(payment => payment.orderId === orderId);

    const outcome = await holdingPage(errandInView(state), visit, async () => {
      // Whoever waits too long ends the app, and buys the same again in its next run.
      store.dispatch(notePaymentBegun(orderId));
      await store.dispatch(noteOpenPayment({ orderId, orderType: orderTypeForPaidCheck(state), shownAs: orderId }));
      try {
        const answer = await send(payload);
        if (!isAccepted(answer)) throw answer;
        return { answer };
      } catch (failure) {
        const look = () => findPayment(getState());
        return { failure, finding: await (checkAfter ? checkAfter(failure, look) : look()) };
      }
    });
    const kind = channelOf(state.order.draft.payment?.type?.toLowerCase())?.kind;
    if (!outcome.finding) {
      // The user has yet to pay there, and the wallet before may have told of its money while this one's address came.
      const isYetToPay = kind === 'wallet' || kind === 'card';
      const late = isYetToPay && ownPayments(state).length > 0 && (await findPayment(getState()));
      if (late && late.verdict === 'paid') await dispatch(stopUnlessUnpaid(late));
      return outcome.answer;
    }

    // A refusal without a code may be a gateway's time-out, behind which the payment went through.
    const { failure, finding } = outcome;
    const isDefinite = refusalCode(failure) !== '' || isVoucherRefusal(failure);
    // Whoever was warned of an earlier wallet has read that for the next try too, but not of one that this request may have opened.
    if (earlier && (isDefinite || kind !== 'wallet')) await store.dispatch(noteOpenPayment(earlier));
    if (finding.verdict === 'paid' || !isDefinite) await dispatch(stopUnlessUnpaid(finding));
    // An earlier request for this order, in another wallet, can still be paid.
    if (finding.verdict === 'unpaid' && isDefinite && !earlier) await store.dispatch(settlePayment(orderId));
    const code = isDefinite ? undefined : newCodeOf(finding.detail, state);
    if (answerFrom && code) return answerFrom(code);
    await dispatch(noteNewerOrder(failure, finding.detail));
    throw failure;
  };
