import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import {
  ButtonShare,
  METRICS,
  sheet,
  Text,
  Theme,
  useErrand,
  useHasFocus,
  useLoad,
  useScreenCalls,
} from '@/components';
import { PageButton, PageLink } from '@/features/receipts/buttons';
import type { HeaderFacts } from '@/features/receipts/headerContent';
import { HeaderPayment } from '@/features/receipts/HeaderPayment';
import { PAGE_MARGIN, StatusPage } from '@/features/receipts/StatusPage';
import { AppRouteReplace, AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSelectedNotificationTransaction } from '@/store/slices/notification';
import {
  EXPIRED_ORDER_REQUEST_GIFT as EXPIRED,
  OPEN_ORDER_REQUEST_GIFT as OPEN,
  PAID_ORDER_REQUEST_GIFT as PAID,
  PENDING_ORDER_REQUEST_GIFT as PENDING,
  REJECTED_ORDER_REQUEST_GIFT as REJECTED,
  REQUEST_GIFT,
} from '@/utils/constants/gifting';
import { isRecipient } from '@/utils/orderStatus';
import { fetchGiftRequest } from '../actions';
import { holdGift } from '../placing';
import { approveRequest, askToReject, rejectRequest, reportRequest } from '../requests/answering';
import { useGiftCard } from '../useGiftCard';
import { CardDetailItem } from '../views/CardDetailItem';
import { ShareRequestGift } from '../views/ShareRequestGift';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILREQUESTGIFT: { requestID?: string };
  }
}

function endedHeader(status: string, isRequester: boolean): HeaderFacts {
  if (status === REJECTED) {
    return {
      status: REJECTED,
      bodyTitle: 'gift.statusPage.titleRejected',
      failedDesc: isRequester ? 'gift.statusPage.reject.user' : 'gift.statusPage.titleHasRejected',
    };
  }
  return {
    status: EXPIRED,
    bodyTitle: isRequester ? 'gift.statusPage.reject.system' : 'gift.statusPage.expired',
    failedDesc: 'gift.statusPage.expired',
  };
}

/** The request that the page was opened with, as it stands now. The pages above may load other orders. */
function useRequest() {
  const held = useAppSelector(state => state.order.detail);
  const [request, setRequest] = useState(held);
  if (held !== request && held?.order_id === request?.order_id) setRequest(held);
  const request_id = request?.gift?.requestID;
  // Not into the store: by then another order may be in hand.
  const renewed = useLoad(fetchGiftRequest({ params: { request_id } }), {
    key: request,
    enabled: request_id !== undefined,
    isGiven: true,
  });
  return renewed.data ?? request;
}

export function DetailRequestGift({ navigation }: ScreenProps<'DETAILREQUESTGIFT'>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.profile);
  const order = useRequest();
  const { card, shareCard } = useGiftCard();
  const { send } = useScreenCalls();
  const status = order?.gift?.request_status || OPEN;
  const isRequester = isRecipient(order, profile);
  useErrand();

  const start = useEffectEvent(() => {
    // The next purchase's result page would follow this request.
    dispatch(clearSelectedNotificationTransaction());
    if (order) reportRequest(order, isRequester);
  });
  useEffect(() => start(), []);

  const isResultDue = useHasFocus() && [PAID, PENDING].includes(status);
  const showResult = useEffectEvent(() => {
    if (!order) return;
    dispatch(holdGift(order));
    AppRouteReplace('PAYMENTCONFIRMATION');
  });
  useEffect(() => {
    if (isResultDue) showResult();
  }, [isResultDue]);

  const backToDashboard = () => AppRouteReset({ routes: [{ name: 'DASHBOARD' }] });

  function approve() {
    if (!order || !navigation.isFocused()) return;
    dispatch(approveRequest(order));
    // A payment page that is open beneath is for another gift.
    navigation.push('PAYMENTGIFT');
  }

  const reject = () =>
    order &&
    dispatch(
      askToReject(order, ({ request_id }) =>
        send(rejectRequest(request_id), {
          onDone: () => AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'NOTIFICATION' }] }),
        }),
      ),
    );

  const header = { name: profile.name, lang: profile.languagePreference };
  const details = { giftDetail: order?.gift, orderDetail: order, isUserB: isRequester, showBox: !isRequester };

  function content() {
    if (status === PAID || status === PENDING) return null;
    if (status !== OPEN) {
      return (
        <StatusPage
          name="GiftRequestEnded"
          footer={<PageButton title="gift.button.backToDashboard" onPress={backToDashboard} />}
        >
          <HeaderPayment {...header} {...endedHeader(status, isRequester)} />
          <CardDetailItem type={status === REJECTED ? REJECTED : EXPIRED} {...details} />
        </StatusPage>
      );
    }
    return (
      <StatusPage
        name="GiftRequestOpen"
        footer={
          <>
            <PageButton title="gift.button.approve" onPress={approve} />
            <PageButton look="outlined" title="gift.button.reject" onPress={reject} />
            <PageLink title="gift.button.backToDashboard" onPress={backToDashboard} />
          </>
        }
      >
        <HeaderPayment {...header} status={REQUEST_GIFT} totalAmount={order?.payment_amount ?? 0} />
        <CardDetailItem type={OPEN} {...details} />
        <View style={styles.foot}>
          <Text html text="gift.statusPage.gotRequestGift.desc" />
          <ButtonShare onPress={() => shareCard({ filename: `request-gift${order?.gift?.request_id ?? ''}` }, 0.8)} />
        </View>
      </StatusPage>
    );
  }

  return (
    <View testID="screen-DetailRequestGift" style={styles.page}>
      <ShareRequestGift refViewShot={card} orderDetail={order} isUserB={isRequester} showBox={!isRequester} />
      {content()}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Theme.light },
  foot: { gap: METRICS.gutter.s, paddingHorizontal: PAGE_MARGIN, paddingBottom: METRICS.gutter.s },
});
