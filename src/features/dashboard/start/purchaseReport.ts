import { Analytic } from '@/analytics/Analytic';
import { getOrderAdjustEvent } from '@/features/orders/actions';
import { setAnalytic } from '@/store/slices/analytic';
import type { Thunk } from '@/store/types';
import { getOrderPaymentType, getStatusAdjustEvent, getStatusPaymentSuccess } from '@/utils/orderStatus';
import { setAnalyticToLocalStorage } from '@/utils/storage';

/** Reports a purchase that was paid while no page watched it, once for each order. */
export const validateAnalyticHandler = (): Thunk => async (dispatch, getState) => {
  const { profile, order } = getState();
  const orderDetail = order.detail;
  if (!orderDetail || !getStatusPaymentSuccess(orderDetail) || getStatusAdjustEvent(orderDetail)) return;

  const paymentType = getOrderPaymentType(orderDetail);
  await dispatch(getOrderAdjustEvent({ headers: { order_id: orderDetail.order_id } }));
  const { analytic } = getState();
  if (!paymentType || analytic.purchase === orderDetail.order_id) return;

  const reported = { ...analytic, purchase: orderDetail.order_id };
  dispatch(setAnalytic(reported));
  await setAnalyticToLocalStorage(reported);
  await Analytic.onDidMountPaymentConfirmationPage({ profile, orderDetail, paymentType });
};
