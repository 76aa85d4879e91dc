import { viewStub } from '@/components/stubs';

export const CardBenefit = viewStub('CardBenefit');
