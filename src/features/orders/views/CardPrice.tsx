import { viewStub } from '@/components/stubs';

export const CardPrice = viewStub('CardPrice');
