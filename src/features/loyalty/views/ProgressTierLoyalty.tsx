import { viewStub } from '@/components/stubs';

export const ProgressTierLoyalty = viewStub('ProgressTierLoyalty');
