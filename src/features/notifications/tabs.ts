import { tabNavigator } from '@/navigation/tabNavigator';
import { NotificationTransaction } from './screens/NotificationTransaction';
import { NotificationUpdate } from './screens/NotificationUpdate';
import { NavbarNotification } from './views/NavbarNotification';

export const NotificationTab = tabNavigator({
  tabs: { NOTIFICATIONUPDATE: () => NotificationUpdate, NOTIFICATIONTRANSACTION: () => NotificationTransaction },
  bar: NavbarNotification,
  barPosition: 'top',
});
