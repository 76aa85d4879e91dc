import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARDIJOIN: { requestUpdateStatus?: boolean; accountExpired?: boolean };
  }
}

export function DashboardRoduz() {
  useUpdateCheck();
  usePendingLink('DASHBOARDIJOIN');
  return <DashboardStub name="DashboardRoduz" />;
}
