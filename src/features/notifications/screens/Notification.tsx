import { HostStub } from '@/components/stubs';
import { NotificationTab } from '../tabs';

export function Notification() {
  return (
    <HostStub name="Notification">
      <NotificationTab />
    </HostStub>
  );
}
