import { Analytic } from '@/analytics/Analytic';
import { once, showPopup } from '@/components';
import { storeOrderDetail } from '@/features/orders/actions';
import { doNothing } from '@/store/shapes';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import { setCreditFeeGift, setGiftType, type OrderDetail, type OrderGift } from '@/store/slices/order';
import type { AppDispatch, Thunk } from '@/store/types';
import { REJECTED_ORDER_REQUEST_GIFT, REQUEST_GIFT } from '@/utils/constants/gifting';
import { fetchGiftRequest, postApprovalGift } from '../actions';
import { holdGift } from '../placing';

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

export const approveRequest = (order: OrderDetail) => (dispatch: AppDispatch) => {
  dispatch(clearSelectedNotificationTransaction());
  dispatch(holdGift(order));
  dispatch(setGiftType(REQUEST_GIFT));
  // The payment page asks for this gift's own.
  dispatch(setCreditFeeGift(null));
  Analytic.onClickConfirmPayGift(reportOf(order));
};

export function rejectRequest(request_id: OrderGift['request_id']): Thunk<unknown> {
  let status: string | undefined;
  return once<unknown, string | undefined>({
    deed: `rejectGift:${request_id}`,
    // The server would refuse to reject it again.
    act: async dispatch =>
      status === REJECTED_ORDER_REQUEST_GIFT || dispatch(postApprovalGift({ params: { request_id, approval: 0 } })),
    async look(dispatch, _, visit) {
      const request = await dispatch(fetchGiftRequest({ params: { request_id } }));
      // Somebody who has left may be about to pay another order.
      if (visit.isHere()) await dispatch(storeOrderDetail(request));
      return (status = request.gift?.request_status);
    },
    resultOf: (_, now) => now === REJECTED_ORDER_REQUEST_GIFT || undefined,
  });
}

export const askToReject =
  (order: OrderDetail, onReject: (gift: OrderGift) => void): Thunk =>
  async dispatch => {
    Analytic.onClickRejectGift(reportOf(order));
    Analytic.onLoadPopupRejectGift();
    dispatch(
      showPopup({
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
