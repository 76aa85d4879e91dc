import { Analytic } from '@/analytics/Analytic';
import { showPopup } from '@/components';
import { doNothing } from '@/store/shapes';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import { setCreditFeeGift, setGiftType, type OrderDetail, type OrderGift } from '@/store/slices/order';
import type { AppDispatch, Thunk } from '@/store/types';
import { REJECTED_ORDER_REQUEST_GIFT, REQUEST_GIFT } from '@/utils/constants/gifting';
import { getOrderRequestGift, postApprovalGift } from '../actions';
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

/** The request may be rejected though the answer was lost, and would then refuse every further try. */
export const rejectRequest =
  (request_id: OrderGift['request_id']): Thunk =>
  async dispatch => {
    try {
      await dispatch(postApprovalGift({ params: { request_id, approval: 0 } }));
    } catch (failure) {
      const request = await dispatch(getOrderRequestGift({ params: { request_id } })).catch(doNothing);
      dispatch(clearSelectedNotificationTransaction());
      if (request?.gift?.request_status !== REJECTED_ORDER_REQUEST_GIFT) throw failure;
    }
  };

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
