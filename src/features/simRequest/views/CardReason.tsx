import { viewStub } from '@/components/stubs';

export const CardReason = viewStub('CardReason');
