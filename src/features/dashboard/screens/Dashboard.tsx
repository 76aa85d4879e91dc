import { HostStub } from '@/components/stubs';
import { DashboardTabs } from '@/constantsIndex';
import { useUpdateCheck } from '../useUpdateCheck';

export function Dashboard() {
  useUpdateCheck();
  return (
    <HostStub name="Dashboard">
      <DashboardTabs />
    </HostStub>
  );
}
