import { Analytic } from '@/analytics/Analytic';
import { mappingOrderDetail } from '@/features/orders/rebuiltDraft';
import { showPaymentPopup } from '@/features/payment/popups';
import { doNothing } from '@/store/shapes';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import {
  setCreditFeeGift,
  setGiftType,
  setOrder,
  setOrderIdSelected,
  type OrderDetail,
  type OrderGift,
} from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { REQUEST_GIFT } from '@/utils/constants/gifting';
import { getGiftOrderFee } from '../actions';

const reportOf = ({ user_id, gift }: OrderDetail) => ({
  request_id: gift?.requestID,
  recipient_id: user_id,
  total_price: gift?.planPrice,
  plan_id: gift?.package_id,
});

export function reportRequest(order: OrderDetail, isRequester: boolean) {
  switch (order.gift?.request_status ?? 'open') {
    case 'open':
      return Analytic.onLoadReceiveRequestGiftOpen();
    case 'expired':
      return Analytic.onLoadReceiveRequestGiftExpired(reportOf(order));
    case 'reject':
      return isRequester && Analytic.onLoadRequestGiftRejected(reportOf(order));
  }
}

/** The draft describes the request. A fee that does not come is asked for again when the gift is paid. */
export const takeUpRequest = (): Thunk => async (dispatch, getState) => {
  // The next purchase's result page would follow this request.
  dispatch(clearSelectedNotificationTransaction());
  const { detail } = getState().order;
  if (detail) dispatch(setOrder({ ...mappingOrderDetail(getState()), orderId: detail.order_id }));
  dispatch(setCreditFeeGift(null));
  await dispatch(getGiftOrderFee());
};

/** From here on this request is the order to pay, whatever others are open. */
export const approveRequest =
  (order: OrderDetail): Thunk =>
  async dispatch => {
    dispatch(clearSelectedNotificationTransaction());
    dispatch(setGiftType(REQUEST_GIFT));
    dispatch(setOrderIdSelected(order.order_id));
    Analytic.onClickConfirmPayGift(reportOf(order));
  };

export const askToReject =
  (order: OrderDetail, onReject: (gift: OrderGift) => void): Thunk =>
  async dispatch => {
    Analytic.onClickRejectGift(reportOf(order));
    Analytic.onLoadPopupRejectGift();
    dispatch(
      showPaymentPopup({
        type: 'gift-reject',
        variant: 2,
        title: 'gift.popup.titleRejectRequest',
        desc: 'gift.popup.descRejectRequest',
        topTransparent: true,
        bottomTransparent: false,
        leftButtonTitle: 'gift.popup.reject',
        onPressLeft() {
          Analytic.onClickConfirmRejectGift();
          if (order.gift) onReject(order.gift);
        },
        rightButtonTitle: 'gift.popup.cancel',
        onPressRight: doNothing,
      }),
    );
  };
