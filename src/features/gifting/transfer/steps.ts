import { underCover } from '@/api/underCover';
import { getOrderDetail } from '@/features/orders/actions';
import { orderAnew } from '@/features/orders/placing/orderAnew';
import { placeOrder, type CreateOperation } from '@/features/orders/placing/placeOrder';
import { getPaymentUrl } from '@/features/payment/actions';
import { getFirstCode } from '@/features/payment/creditCode/steps';
import { fetchPaymentList } from '@/features/payment/methods/actions';
import { mayBeReplaced, navigateToPaymentConfirmation } from '@/features/payment/paidCheck';
import { isSwitchOn } from '@/features/settings/switches';
import { AppRoutePush } from '@/navigation/reference';
import { orderCredit, setGiftType, setOrderPayment } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { PAYMENT_PULSA } from '@/utils/constants';
import { SEND_GIFT } from '@/utils/constants/gifting';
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

/** Resolves with the address at which the new order is paid with credit. */
const placeTransfer =
  (fee: number): Thunk<string> =>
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
    return url;
  };

/** Orders the transfer and pays it with credit, by a code where purchases need one. */
export function transferCredit({ amount, fee }: Transfer): Thunk {
  const transfer: Thunk = async (dispatch, getState, visit) => {
    dispatch(setGiftType(SEND_GIFT));
    dispatch(orderCredit({ data: { [amount]: true }, price: amount }));
    let url = await dispatch(placeTransfer(fee));
    // The order of one that was given up may have arrived since.
    if (mayBeReplaced(getState())) url = await dispatch(placeTransfer(fee));

    if (!isSwitchOn(getState().setting.featureStatus, 'ESB_OTP_PURCHASE')) {
      await dispatch(getPaymentUrl({ url, isLoading: false }));
      return dispatch(navigateToPaymentConfirmation(PAYMENT_PULSA));
    }
    await dispatch(getFirstCode({ isLoading: false }));
    if (visit.isHere()) AppRoutePush('OTPPULSA', { paymentUrl: url, isBTTP: true });
  };
  return orderAnew(underCover(transfer));
}
