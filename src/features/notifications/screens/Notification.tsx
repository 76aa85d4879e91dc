import { HostStub } from '@/components/stubs';
import { NotificationTab } from '@/constantsIndex';

export function Notification() {
  return (
    <HostStub name="Notification">
      <NotificationTab />
    </HostStub>
  );
}
