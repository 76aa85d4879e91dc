import { asNewErrand, showPopup } from '@/components';
import { fetchOrderDetail, storeOrderDetail } from '@/features/orders/actions';
import { hasAmount, wholeAmount } from '@/features/orders/amounts';
import { showAtHome } from '@/features/settings/atHome';
import { AppRoutePush } from '@/navigation/reference';
import { setCreditFeeGift, setOrderPayment, type OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { getStatusPaymentSuccess, isCreditOnOrder } from '@/utils/orderStatus';
import { hasBegunPaymentSince } from '../openPayments';
import { takeUpOrder } from '../paidCheck';
import { codeWaitsPopup } from '../popups';
import { sentCode, type SentCode } from './codeTime';

const openCodePage =
  (order: OrderDetail, { paymentUrl, creditFee }: SentCode): Thunk =>
  async dispatch => {
    const hold: Thunk = async dispatch => {
      await dispatch(takeUpOrder(order));
      await dispatch(storeOrderDetail(order));
      dispatch(setOrderPayment({ type: PAYMENT_PULSA, url: paymentUrl }));
      dispatch(setCreditFeeGift(creditFee));
    };
    await dispatch(asNewErrand(hold));
    // No catalogue is open beneath, where another gift could be chosen.
    AppRoutePush('OTPPULSA', { paymentUrl, isBTTP: true });
  };

/** Some gifts of credit name their fee only once they are paid. */
function amountTaken(order: OrderDetail, { creditFee }: SentCode) {
  const isFeeMissing = isCreditOnOrder(order) && !order.gift?.admin_fee;
  return wholeAmount(order.payment_amount) + (isFeeMissing ? (creditFee ?? 0) : 0);
}

/** Whoever has begun a payment since may have paid for the same in another way. */
function waitingCode(state: RootState) {
  const code = sentCode(state);
  if (!code || code.isSpent || state.paymentChanges.orders[code.orderId]) return undefined;
  return hasBegunPaymentSince(code.sentAt, state) ? undefined : code;
}

/** For the start after the phone has ended the app over the messages: no other order gets a code for a while. */
export const offerSentCode = (): Thunk => async (dispatch, getState) => {
  const code = waitingCode(getState());
  if (!code) return;
  const { orderId, orderType: order_type } = code;
  // The newest order, since one that it has replaced can't be paid. Gifts that friends ask for don't replace each other.
  const order_id = order_type === 'request_gift' ? orderId : undefined;
  const order = await dispatch(fetchOrderDetail({ headers: { order_type, order_id } }));
  if (order.order_id !== orderId || getStatusPaymentSuccess(order) || !hasAmount(order)) return;
  const ask: Thunk = async dispatch => {
    if (waitingCode(getState()) !== code) return;
    dispatch(showPopup(codeWaitsPopup(amountTaken(order, code), () => dispatch(openCodePage(order, code)))));
  };
  await dispatch(showAtHome('code', ask));
};
