import { underCover } from '@/api/underCover';
import { asErrand } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { orderAnew } from '@/features/orders/placing/orderAnew';
import { placeOrder, type CreateOperation } from '@/features/orders/placing/placeOrder';
import { getPaymentUrl } from '@/features/payment/actions';
import { codeTimeLeft } from '@/features/payment/creditCode/codeTime';
import { getFirstCode } from '@/features/payment/creditCode/steps';
import { PAYMENT_NOT_SENT } from '@/features/payment/failures';
import { fetchPaymentList } from '@/features/payment/methods/actions';
import {
  askWhetherPaid,
  currentOrderId,
  mayBeReplaced,
  navigateToPaymentConfirmation,
  orderTypeForPaidCheck,
  ownPayments,
} from '@/features/payment/paidCheck';
import { isSwitchOn } from '@/features/settings/switches';
import { AppRoutePush } from '@/navigation/reference';
import { openPayments } from '@/store/openPayments';
import { orderCredit, setGiftType, setOrderPayment } from '@/store/slices/order';
import { inViewOf } from '@/store/errandRecords';
import type { RootState, Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { SEND_GIFT } from '@/utils/constants/gifting';
import { parseTime } from '@/utils/time';
import { getGiftOrderFee, postGiftOrder } from '../actions';

export const askTransferFee =
  (amount: number): Thunk<number> =>
  (dispatch, getState) => {
    const b_msisdn = getState().order.giftDetail.phone;
    return dispatch(underCover(getGiftOrderFee({ params: { is_slva_prepaid_user: '1', b_msisdn, amount } })));
  };

export interface Transfer {
  amount: number;
  fee: number;
}

/** The new order, which is to be paid with credit. */
const placeTransfer =
  (fee: number): Thunk =>
  async dispatch => {
    const post: CreateOperation = payload => postGiftOrder({ ...payload, isLoading: false });
    const fields = { admin_fee: fee, is_slva_prepaid_user: true, note: '' };
    const order_id = await dispatch(placeOrder('gift', { post, fields }));
    await dispatch(getOrderDetail({ headers: { order_type: 'gift' } }));
    const { others } = await dispatch(
      fetchPaymentList({ headers: { order_id }, params: { payment_type: PAYMENT_PULSA } }),
    );
    const url = others.find(({ type }) => type === PAYMENT_PULSA)?.url;
    if (!url) throw new Error('The order cannot be paid with credit');
    dispatch(setOrderPayment({ type: PAYMENT_PULSA, url }));
  };

/** By a code where purchases need one. */
const payTransfer: Thunk = async (dispatch, getState, visit) => {
  const url = getState().order.draft.payment?.url ?? '';
  if (!isSwitchOn(getState().setting.featureStatus, 'ESB_OTP_PURCHASE')) {
    await dispatch(getPaymentUrl({ url, isLoading: false }));
    return dispatch(navigateToPaymentConfirmation(PAYMENT_PULSA));
  }
  await dispatch(getFirstCode({ isLoading: false }));
  if (visit.isHere()) AppRoutePush('OTPPULSA', { paymentUrl: url, isBTTP: true });
};

const orderTransfer =
  ({ amount, fee }: Transfer): Thunk =>
  async (dispatch, getState) => {
    dispatch(setGiftType(SEND_GIFT));
    dispatch(orderCredit({ data: { [amount]: true }, price: amount }));
    await dispatch(placeTransfer(fee));
    // The order of a transfer that was given up may have arrived since.
    if (mayBeReplaced(getState())) await dispatch(placeTransfer(fee));
    await dispatch(payTransfer);
  };

/**
 * The errand of the same transfer that is still on its way. If its payment got no answer, the server may take the credit
 * any moment, but only once for its order. A transfer that was left at its code gets no other code for a while.
 */
function findUnfinished({ amount, fee }: Transfer, state: RootState) {
  const isUnfinished = (errand: number) => {
    const own = inViewOf(errand, state);
    const { gift, expiration_time } = own.order.detail ?? {};
    const isSameFriend = own.order.giftDetail.phone === state.order.giftDetail.phone;
    if (!isSameFriend || gift?.denomination !== amount || gift.admin_fee !== fee || mayBeReplaced(own)) return false;
    if (parseTime(expiration_time).valueOf() <= Date.now()) return false;
    const isUnanswered = openPayments(own).some(({ orderId }) => orderId === currentOrderId(own));
    // Once the user has seen that it was paid, the same again is another transfer.
    return isUnanswered || (codeTimeLeft(own) > 0 && ownPayments(own).length === 0);
  };
  return Object.keys(state.payment.errands.others).map(Number).find(isUnfinished);
}

const isPaid =
  (errand: number): Thunk<boolean> =>
  async (_, getState) => {
    const own = inViewOf(errand, getState());
    const finding = await askWhetherPaid({ orderId: currentOrderId(own), orderType: orderTypeForPaidCheck(own) });
    return finding.verdict === 'paid';
  };

export const transferCredit = (transfer: Transfer): Thunk =>
  underCover(async (dispatch, getState, visit) => {
    const errand = findUnfinished(transfer, getState());
    // The user may mean another one by now, and would take the result of the first for its own.
    const isOpen = errand !== undefined && !(await dispatch(isPaid(errand)));
    if (!visit.isHere()) throw PAYMENT_NOT_SENT;
    return dispatch(isOpen ? asErrand(errand, payTransfer) : orderAnew(orderTransfer(transfer)));
  });
