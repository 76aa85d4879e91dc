import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { AppGoBack } from '@/navigation/reference';
import { setOrderPayment, type OrderPayment } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { getStatusRoduz } from '@/utils/orderStatus';
import { getPaymentUrlOVO } from '../actions';
import { renewIfReplaced, renewOrder } from '../dispatch';
import { isHandled, isSoldOut, isVoucherRefusal, refusalMessage } from '../failures';
import { navigateToPaymentConfirmation } from '../paidCheck';
import { paymentFailedPopup } from '../popups';
import { paymentValues } from '../reports';
import type { ChannelParams } from '../routeParams';

interface OvoPayment extends ChannelParams {
  phone: string;
  method: Pick<OrderPayment, 'url' | 'type'>;
  untilInFront: () => Promise<void>;
  /** The request has failed for good, and the order is about to be made anew. */
  onFailed: () => void;
}

function reportTimeout(failure: unknown, { order, profile }: RootState) {
  if (!order.detail || !['', 'timeout'].includes(refusalMessage(failure))) return;
  const values = { ...paymentValues(order.detail, order), userID: String(profile.id) };
  Analytic.onTimeoutPaymentOvo(values, getStatusRoduz(order.detail));
}

/** Rejects with a refusal that leaves the order as it is, or when the user has been told already. */
export const payWithOvo =
  ({ phone, method, paymentType, submitOrder, onSoldOut, untilInFront, onFailed }: OvoPayment): Thunk =>
  async (dispatch, getState) => {
    // The order may have been loaded anew since a first try. Whatever that has made of it, only OVO is asked.
    dispatch(setOrderPayment(method));
    try {
      await dispatch(renewIfReplaced(submitOrder));
      await dispatch(getPaymentUrlOVO({ headers: { msisdn: phone } }, failure => reportTimeout(failure, getState())));
      await dispatch(navigateToPaymentConfirmation(paymentType, { isReportedPaid: true }));
    } catch (failure) {
      if (isHandled(failure)) return;
      await untilInFront();
      if (isVoucherRefusal(failure) || (onSoldOut && isSoldOut(failure))) throw failure;
      onFailed();
      if (submitOrder) await dispatch(renewOrder(submitOrder));
      dispatch(showPopup(paymentFailedPopup(refusalMessage(failure), AppGoBack)));
    }
  };
