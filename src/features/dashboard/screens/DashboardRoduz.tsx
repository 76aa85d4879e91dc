import { screenStub } from '@/components/stubs';

export const DashboardRoduz = screenStub('DashboardRoduz');
