import { viewStub } from '@/components/stubs';

export const CardGiftDashboard = viewStub('CardGiftDashboard');
