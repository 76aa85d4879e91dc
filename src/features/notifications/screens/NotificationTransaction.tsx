import { useEffect, useEffectEvent } from 'react';
import { asNewErrand, useFocus, useNow, useScreenCalls } from '@/components';
import { getTransactionByNotif } from '@/features/orders/messageOrders';
import { renewClosing, tellIfClosed, type ClosableJourney } from '@/features/settings/partialMaintenance';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearSelectedNotificationTransaction, type PendingTransactionNotification } from '@/store/slices/notification';
import { setOrderIdSelected } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER } from '@/utils/constants/orders';
import { formatTime } from '@/utils/time';
import { useInbox } from '../inbox/context';
import { whenItCame } from '../inbox/dates';
import { useInboxPaging } from '../inbox/useInboxPaging';
import { getNotifPendingTrx, readNotification } from '../inboxActions';
import { NotificationPage } from '../views/NotificationPage';
import { NotificationTrxItem } from '../views/NotificationTrxItem';

type Entry = Partial<PendingTransactionNotification> & Pick<PendingTransactionNotification, 'trx_id'>;

const openUpdates = () => AppRouteNavigate('NOTIFICATION', { screen: 'NOTIFICATIONUPDATE' });

/** Answers whether a maintenance keeps this user from buying or joining, after saying so. */
const isHeldByMaintenance = (): Thunk<boolean> => async (dispatch, getState) => {
  const journeys: ClosableJourney[] = getState().profile.isActivated ? ['buying'] : ['joining', 'activating'];
  await dispatch(renewClosing(...journeys));
  return dispatch(tellIfClosed(journeys, openUpdates));
};

export function NotificationTransaction({ navigation, route }: ScreenProps<'NOTIFICATIONTRANSACTION'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const now = useNow();
  const { data } = useAppSelector(state => state.notification.notificationTransaction);
  const paging = useInboxPaging('pendingPayments', getNotifPendingTrx, data);
  const { handleNavigation } = useInbox();
  const { ask } = useScreenCalls();

  const show =
    ({ id, trx_id, order_id, url, title, date, desc }: Entry): Thunk<boolean> =>
    async dispatch => {
      if (await dispatch(isHeldByMaintenance())) return false;
      void dispatch(async (dispatch, _, visit) => {
        await dispatch(readNotification({ notificationType: 'transaction', body: { notif_id: id } }));
        if (visit.isHere()) handleNavigation(url, { title, date, desc });
      });
      const hold: Thunk = async dispatch => {
        await dispatch(getTransactionByNotif({ params: { transaction_id: trx_id } }));
        if (order_id) dispatch(setOrderIdSelected(order_id));
      };
      // The order on a payment page underneath stays that page's.
      await dispatch(asNewErrand(hold));
      return true;
    };
  const open = (entry: Entry) =>
    ask(show(entry), {
      onDone: isOpen => isOpen && AppRouteNavigate('PAYMENTCONFIRMATION'),
      // It may have lapsed since the list was loaded.
      onFail: failure => failure === EXPIRED_ORDER && paging.reload(),
    });

  const { trxId } = route.params ?? {};
  const openLinked = useEffectEvent(() => {
    if (!trxId) return;
    // The next message may be about the same order.
    navigation.setParams({ trxId: undefined });
    open({ trx_id: trxId });
  });
  useEffect(() => void dispatch(clearSelectedNotificationTransaction()), [dispatch]);
  useEffect(() => void openLinked(), [trxId]);
  useFocus(() => ask(isHeldByMaintenance()));

  return (
    <NotificationPage
      testID="InboxTransactions"
      data={data}
      paging={paging}
      emptyText="inbox.empty.transactions"
      renderItem={entry => (
        <NotificationTrxItem
          // An order that has lapsed reads the same in every language.
          title={entry.isExpired ? 'Pesanan kamu hangus' : entry.title}
          desc={entry.isExpired ? '' : entry.content}
          expirationTime={
            entry.isExpired ? 'Pesanan dibatalkan' : formatTime(entry.expiration_time, 'DD MMMM YYYY HH:mm', language)
          }
          notificationTime={whenItCame(entry.created_at, language, now, entry.expiration_time)}
          image={entry.image ? { uri: entry.image } : undefined}
          orderId={entry.order_id}
          hasRead={entry.isExpired}
          // Whether it can still be paid is for the server to say: the phone's clock may be wrong.
          onPress={() => open(entry)}
        />
      )}
    />
  );
}
