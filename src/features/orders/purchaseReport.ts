import { Analytic } from '@/analytics/Analytic';
import { setAnalytic } from '@/store/slices/analytic';
import type { OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { getOrderPaymentType, getStatusAdjustEvent, getStatusPaymentSuccess } from '@/utils/orderStatus';
import { setAnalyticToLocalStorage } from '@/utils/storage';
import { getOrderAdjustEvent } from './actions';

/** Reports a purchase that was paid while no page watched it, once for each order. */
export const reportUnseenPurchase =
  (orderDetail?: OrderDetail | null): Thunk =>
  async (dispatch, getState) => {
    if (!orderDetail || !getStatusPaymentSuccess(orderDetail)) return;

    const paymentType = getOrderPaymentType(orderDetail);
    const { analytic, profile } = getState();
    if (!paymentType || analytic.purchase === orderDetail.order_id) return;

    const reported = { ...analytic, purchase: orderDetail.order_id };
    dispatch(setAnalytic(reported));
    await setAnalyticToLocalStorage(reported);
    await Analytic.onDidMountPaymentConfirmationPage({ profile, orderDetail, paymentType });
  };

/** For a subscriber the server also keeps which orders have been reported. */
export const validateAnalyticHandler =
  (detail: OrderDetail): Thunk =>
  async dispatch => {
    if (!getStatusPaymentSuccess(detail) || getStatusAdjustEvent(detail)) return;
    await dispatch(getOrderAdjustEvent({ headers: { order_id: detail.order_id } }));
    await dispatch(reportUnseenPurchase(detail));
  };
