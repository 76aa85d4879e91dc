import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARDIJOIN: { accountExpired?: boolean };
  }
}

export function DashboardRoduz() {
  useUpdateCheck();
  return <DashboardStub name="DashboardRoduz" />;
}
