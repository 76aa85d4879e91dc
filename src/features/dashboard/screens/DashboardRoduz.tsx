import { screenStub } from '@/components/stubs';
import { useUpdateCheck } from '../useUpdateCheck';

const Stub = screenStub('DashboardRoduz');

export function DashboardRoduz() {
  useUpdateCheck();
  return <Stub />;
}
