import { viewStub } from '@/components/stubs';

export const CardLBP = viewStub('CardLBP');
