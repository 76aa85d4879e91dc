import { underCover } from '@/api/underCover';
import { showFailure } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { expiredOrderHandler } from '@/features/orders/orderHelper';
import { isHandled, isNumberGone, isVoucherGone, ORDER_PAID } from '@/features/payment/failures';
import { placeJoinOrder } from '@/features/payment/join/catalogue';
import { placeChanged } from '@/features/payment/placeChanged';
import { replaceOrder } from '@/features/payment/recreation';
import type { Recreation } from '@/features/payment/routeParams';
import { confirmOutlet, placeJoinPickup } from '@/features/pickup/outlets/ordering';
import { AppRouteNavigate } from '@/navigation/reference';
import { clearOrderDelivery, clearOrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants/orders';

const placeWithRetry = (): Thunk => async (dispatch, getState, visit) => {
  const voucher_code = getState().order.draft.voucher?.data?.voucher_code;
  try {
    await dispatch(placeJoinPickup());
  } catch (failure) {
    if (!voucher_code || !isVoucherGone(failure)) throw failure;
    await dispatch(placeJoinPickup());
  }
  if (visit.isHere()) AppRouteNavigate('PAYMENTIJOIN', { isChangePaymentMethod: false });
};

export const orderPickup = () => confirmOutlet(placeWithRetry());

const ORDER_IS_GONE: unknown[] = [EXPIRED_ORDER, NO_TRANSACTION];

/** After a change of the add-ons. The way of delivery is still open, so the new order has none. */
export const reorderWithNumber = (): Thunk<Recreation> => async dispatch => {
  try {
    dispatch(clearOrderDelivery());
    await dispatch(replaceOrder({ create: placeChanged(placeJoinOrder('joinNumber')) }));
    await dispatch(underCover(getOrderDetail())).catch((failure: unknown) => {
      if (ORDER_IS_GONE.includes(failure)) throw failure;
      // The order has been made all the same, and the cart asks for it again.
      dispatch(clearOrderDetail());
    });
    return 'created';
  } catch (failure) {
    if (isHandled(failure)) return failure === ORDER_PAID ? 'paid' : 'unchecked';
    if (ORDER_IS_GONE.includes(failure) || isNumberGone(failure)) await dispatch(expiredOrderHandler());
    else dispatch(showFailure('order with a number', failure));
    return 'failed';
  }
};
