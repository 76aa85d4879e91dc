import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { DashboardTabs } from '../tabs';
import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARD: TabParams<'USAGEPLAN' | 'THELATEST' | 'KTAINMENT'>;
  }
}

export function Dashboard() {
  useUpdateCheck();
  usePendingLink('DASHBOARD');
  return (
    <DashboardStub name="Dashboard">
      <DashboardTabs />
    </DashboardStub>
  );
}
