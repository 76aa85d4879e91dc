import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { useInbox } from '../inbox/context';
import { useInboxPaging } from '../inbox/useInboxPaging';
import { getNotificationInbox, readNotification } from '../inboxActions';
import { NotificationInboxItem, type PressedEntry } from '../views/NotificationInboxItem';
import { NotificationPage } from '../views/NotificationPage';
import { NotificationRewardItem } from '../views/NotificationRewardItem';
import { DL_REWARD } from '@/utils/constants';

export function NotificationUpdate() {
  const language = useLanguage();
  const { data } = useAppSelector(state => state.notification.notificationData);
  const paging = useInboxPaging('messages', getNotificationInbox, data);
  const { handleNavigation } = useInbox();
  const dispatch = useAppDispatch();

  function open({ url, ...state }: PressedEntry) {
    void dispatch(readNotification({ body: { notif_id: state.notifId } }));
    handleNavigation(url, state);
  }

  return (
    <NotificationPage
      testID="InboxUpdates"
      data={data}
      paging={paging}
      emptyText="inbox.empty.updates"
      renderItem={entry => {
        const Row = entry.type === DL_REWARD ? NotificationRewardItem : NotificationInboxItem;
        return <Row {...entry} language={language} onPress={open} />;
      }}
    />
  );
}
