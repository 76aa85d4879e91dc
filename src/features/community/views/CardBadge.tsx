import { viewStub } from '@/components/stubs';

export const CardBadge = viewStub('CardBadge');
