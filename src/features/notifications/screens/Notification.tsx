import { HostStub } from '@/components/stubs';
import { NotificationTab } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    NOTIFICATION: TabParams<'NOTIFICATIONUPDATE' | 'NOTIFICATIONTRANSACTION'>;
  }
}

export function Notification() {
  return (
    <HostStub name="Notification">
      <NotificationTab />
    </HostStub>
  );
}
