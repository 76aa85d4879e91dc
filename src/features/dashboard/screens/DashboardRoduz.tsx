import { useUpdateCheck } from '../useUpdateCheck';
import { DashboardStub } from '../views/DashboardStub';

export function DashboardRoduz() {
  useUpdateCheck();
  return <DashboardStub name="DashboardRoduz" />;
}
