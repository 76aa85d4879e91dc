import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { ButtonShare, Loaded, METRICS, sheet, Text, useBackKey, useLoad, useLinksFromResult } from '@/components';
import { totalOf } from '@/features/orders/amounts';
import { PageButton } from '@/features/receipts/buttons';
import { HeaderPayment } from '@/features/receipts/HeaderPayment';
import { PAGE_MARGIN, StatusPage } from '@/features/receipts/StatusPage';
import { AppRouteReset } from '@/navigation/reference';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import { clearOrderIdSelected, type OrderDetail } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { SUCCESS_REQUEST_GIFT } from '@/utils/constants/gifting';
import { isRecipient } from '@/utils/orderStatus';
import { getOrderRequestGift } from '../actions';
import { useGiftCard } from '../useGiftCard';
import { CardDetailItem } from '../views/CardDetailItem';
import { ShareRequestGift } from '../views/ShareRequestGift';

const loadRequest = (): Thunk<OrderDetail> => async (dispatch, getState) => {
  const { order, profile } = getState();
  const detail = await dispatch(getOrderRequestGift({ params: { request_id: order.draft.orderId } }));
  // The next purchase's result page would follow this request.
  dispatch(clearSelectedNotificationTransaction());
  Analytic.onLoadSuccessRequestGift({
    request_id: detail.gift?.requestID,
    Requester_id: profile.id,
    request_to_number: detail.gift?.phone,
    total_price: detail.gift?.planPrice,
  });
  return detail;
};

export function SuccessRequestGift() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.profile);
  const price = useAppSelector(state => totalOf(state.order.draft.price) || null);
  // An answer that was lost has named no request, and an earlier one may have reached the friend.
  const hasId = useAppSelector(state => Boolean(state.order.draft.orderId));
  // The page tells of a request that has just been sent.
  const load = useLoad(loadRequest(), { enabled: hasId, renews: false });
  const { data: order = null } = load;
  const { card, shareCard } = useGiftCard();
  const isRequester = isRecipient(order, profile);

  function navigateToDashboard() {
    Analytic.onClickRequestGiftToDashboard();
    dispatch(clearOrderIdSelected());
    AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });
  }
  useBackKey(navigateToDashboard);
  useLinksFromResult(navigateToDashboard);

  function shareRequest() {
    Analytic.onClickShareRequestGift();
    shareCard({ filename: `request-gift${order?.gift?.requestID ?? ''}` }, 0.8);
  }

  return (
    <View testID="screen-SuccessRequestGift" style={styles.page}>
      <ShareRequestGift refViewShot={card} orderDetail={order} isUserB={isRequester} />
      <StatusPage
        name="GiftRequestSent"
        footer={<PageButton title="gift.button.backToDashboard" onPress={navigateToDashboard} />}
      >
        <HeaderPayment
          status={SUCCESS_REQUEST_GIFT}
          name={profile.name}
          lang={profile.languagePreference}
          totalAmount={hasId ? (order?.payment_amount ?? price) : null}
        />
        {load.isLost && <Loaded load={load} />}
        {hasId && !load.isLost && (
          <CardDetailItem
            showBox
            type={SUCCESS_REQUEST_GIFT}
            giftDetail={order?.gift}
            isUserB={isRequester}
            orderDetail={order}
          />
        )}
        <View style={styles.foot}>
          <Text center translate={false}>
            <Text text="gift.successRequest.desc" />
            <Text bold text="gift.successRequest.time" />
          </Text>
          {order && <ButtonShare color="blue" onPress={shareRequest} />}
        </View>
      </StatusPage>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, overflow: 'hidden' },
  foot: { gap: METRICS.gutter.s, paddingHorizontal: PAGE_MARGIN, paddingVertical: METRICS.gutter.s },
});
