import { viewStub } from '@/components/stubs';

export const CardFaqItem = viewStub('CardFaqItem');
