import { DashboardTabs } from '@/constantsIndex';
import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

export function Dashboard() {
  useUpdateCheck();
  return (
    <DashboardStub name="Dashboard">
      <DashboardTabs />
    </DashboardStub>
  );
}
