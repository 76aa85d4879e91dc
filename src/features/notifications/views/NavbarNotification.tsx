import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { PageTabs } from '@/components';
import { useAppSelector } from '@/store/hooks';

const countOf = (unread?: number | string) => ({ count: Number(unread) ? `(${Number(unread)})` : '' });

export function NavbarNotification({ state, navigation }: MaterialTopTabBarProps) {
  const updates = useAppSelector(({ notification }) => notification.notificationData.totalUnreadNotification);
  const orders = useAppSelector(({ notification }) => notification.notificationTransaction.totalUnreadNotification);
  return (
    <PageTabs
      state={state}
      navigation={navigation}
      title="inbox.nav.title"
      tabs={{
        NOTIFICATIONUPDATE: { label: 'inbox.tab.first', params: countOf(updates), name: 'UpdateId' },
        NOTIFICATIONTRANSACTION: { label: 'inbox.tab.second', params: countOf(orders), name: 'TransactionId' },
      }}
    />
  );
}
