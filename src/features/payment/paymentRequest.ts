import type { RequestPayload } from '@/api/types';
import { keepInMind, putOutOfMind } from '@/components';
import { hasAmount, loweringVoucher } from '@/features/orders/amounts';
import { onBack } from '@/libraries';
import { setOrderPayment, type OrderDetail, type PaymentRow } from '@/store/slices/order';
import { notePaymentAttempt, setPaymentRequestOpen } from '@/store/slices/payment';
import { store } from '@/store/store';
import type { RootState, Thunk } from '@/store/types';
import { channelOf } from './channels';
import { isVoucherRefusal, ORDER_NOT_LOADED, PAYMENT_NOT_SENT, refusalCode } from './failures';
import { findPayment, orderTypeOf, paymentOf, stopIfPaid, stopUnlessUnpaid } from './paidCheck';

/** The order's id, the voucher's code and, without `url`, the chosen method's address are read when it is sent. */
export type PaymentRequest = Pick<RequestPayload, 'url' | 'headers' | 'body'>;

interface Channel<Answer> {
  send: (payload: RequestPayload) => Promise<Answer>;
  isAccepted: (answer: Answer) => boolean;
  /** What a lost answer has said, by the number or code that the order waits on since. */
  answerFrom?: (code: PaymentRow) => Answer;
  /** Runs between a failure and the check that follows it. */
  beforeCheck?: (failure: unknown) => Promise<unknown>;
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
    // The pipeline's popup would say "failed" before the check has had its word.
    isShowDefaultErrorPopup: false,
  };
}

/** `before` is the state in which the request was sent. A code that the order had by then may have been called off. */
function newCodeOf(found: OrderDetail | undefined, { order: before }: RootState) {
  const code = found?.payment?.at(-1);
  const former = before.detail?.payment?.at(-1);
  const channel = channelOf(code?.payment_type.toLowerCase());
  const isChosen = channel?.kind === 'code' && channel.name === before.draft.payment?.type?.toLowerCase();
  const isNew = code?.payment_type !== former?.payment_type || code?.payment_code !== former?.payment_code;
  return isChosen && isNew ? code : undefined;
}

// Past the step's own dispatch: that one stores nothing for a step that is called off, and the hold would never end.
async function holdingPage<Result>(work: () => Promise<Result>) {
  const backKey = onBack(() => true);
  store.dispatch(setPaymentRequestOpen(true));
  try {
    return await work();
  } finally {
    backKey.remove();
    store.dispatch(setPaymentRequestOpen(false));
  }
}

/** Every request that can take money goes through here, with the paid check before it and after its failure. */
export const sendPayment =
  <Answer>(request: PaymentRequest, { send, isAccepted, answerFrom, beforeCheck }: Channel<Answer>): Thunk<Answer> =>
  async (dispatch, getState, visit) => {
    await dispatch(stopIfPaid());

    const state = getState();
    if (!visit.isHere() || state.payment.isRequestOpen) throw PAYMENT_NOT_SENT;

    const payload = payloadOf(state, request);
    const paymentType = state.order.draft.payment?.type ?? '';
    dispatch(setOrderPayment({ redirectUrl: '' }));
    const attempt = { orderId: orderOnScreen(state).order_id, orderType: orderTypeOf(state), paymentType };
    dispatch(notePaymentAttempt(attempt));

    const outcome = await holdingPage(async () => {
      // Whoever waits too long ends the app, and buys the same again in its next run.
      await store.dispatch(keepInMind(paymentOf(attempt.orderId), attempt));
      try {
        const answer = await send(payload);
        if (!isAccepted(answer)) throw answer;
        return { answer };
      } catch (failure) {
        await beforeCheck?.(failure);
        return { failure, finding: await findPayment(getState()) };
      }
    });
    const forget = () => void store.dispatch(putOutOfMind(paymentOf(attempt.orderId)));
    if (!outcome.finding) {
      forget();
      return outcome.answer;
    }

    // A refusal without a code may be a gateway's time-out, behind which the payment went through.
    const { failure, finding } = outcome;
    const isDefinite = refusalCode(failure) !== '' || isVoucherRefusal(failure);
    if (finding.verdict === 'paid' || !isDefinite) await dispatch(stopUnlessUnpaid(finding));
    const code = isDefinite ? undefined : newCodeOf(finding.detail, state);
    // Without an answer a wallet may have heard of it all the same, and can still pay.
    if (finding.verdict === 'unpaid' && (isDefinite || code)) forget();
    if (answerFrom && code) return answerFrom(code);
    throw failure;
  };
