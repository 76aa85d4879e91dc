import { DashboardTabs } from '../tabs';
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
