import { View } from 'react-native';
import { sheet, Theme, useScreenCalls } from '@/components';
import { runDeeplink } from '../links/deeplinkHelper';
import { NotificationContext } from '../inbox/context';
import { NotificationTab } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    NOTIFICATION: TabParams<'NOTIFICATIONUPDATE' | 'NOTIFICATIONTRANSACTION'>;
    NOTIFICATIONTRANSACTION: { trxId?: string | number };
  }
}

export function Notification() {
  const { send } = useScreenCalls();
  return (
    <NotificationContext
      value={{
        handleNavigation: (url, state) =>
          url && send(() => runDeeplink(url, { page: 'NOTIFICATION', isInbox: true, state })),
      }}
    >
      <View testID="screen-Notification" style={styles.page}>
        <NotificationTab />
      </View>
    </NotificationContext>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Theme.light } });
