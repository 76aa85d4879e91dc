import { asNewErrand, showPopup } from '@/components';
import { fetchOrderDetail, storeOrderDetail } from '@/features/orders/actions';
import { showAtHome } from '@/features/settings/atHome';
import { AppRoutePush } from '@/navigation/reference';
import { setOrderPayment, type OrderDetail } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { getStatusPaymentSuccess } from '@/utils/orderStatus';
import { hasBegunPaymentSince } from '../openPayments';
import { takeUpOrder } from '../paidCheck';
import { codeWaitsPopup } from '../popups';
import { sentCode } from './codeTime';

const openCodePage =
  (order: OrderDetail, paymentUrl: string): Thunk =>
  async dispatch => {
    const hold: Thunk = async dispatch => {
      await dispatch(takeUpOrder(order));
      await dispatch(storeOrderDetail(order));
      dispatch(setOrderPayment({ type: PAYMENT_PULSA, url: paymentUrl }));
    };
    await dispatch(asNewErrand(hold));
    // No catalogue is open beneath, where another gift could be chosen.
    AppRoutePush('OTPPULSA', { paymentUrl, isBTTP: true });
  };

/** Whoever has begun a payment since may have paid for the same in another way. */
function waitingCode(state: RootState) {
  const code = sentCode(state);
  return code && !hasBegunPaymentSince(code.sentAt, state) ? code : undefined;
}

/** For the start after the phone has ended the app over the messages: no other order gets a code for a while. */
export const offerSentCode = (): Thunk => async (dispatch, getState) => {
  const code = waitingCode(getState());
  if (!code) return;
  const { orderId, orderType, paymentUrl } = code;
  // The newest, since one that it has replaced can't be paid.
  const order = await dispatch(fetchOrderDetail({ headers: { order_type: orderType } }));
  if (order.order_id !== orderId || getStatusPaymentSuccess(order)) return;
  const ask: Thunk = async dispatch => {
    if (waitingCode(getState()) !== code) return;
    dispatch(showPopup(codeWaitsPopup(order.payment_amount, () => dispatch(openCodePage(order, paymentUrl)))));
  };
  await dispatch(showAtHome('code', ask));
};
