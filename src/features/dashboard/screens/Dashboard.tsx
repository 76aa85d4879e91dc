import { HostStub } from '@/components/stubs';
import { DashboardTabs } from '@/constantsIndex';

export function Dashboard() {
  return (
    <HostStub name="Dashboard">
      <DashboardTabs />
    </HostStub>
  );
}
