import { HostStub } from '@/components/stubs';
import { DashboardGuestTabs } from '@/constantsIndex';

export function DashboardGuest() {
  return (
    <HostStub name="DashboardGuest">
      <DashboardGuestTabs />
    </HostStub>
  );
}
