import { viewStub } from '@/components/stubs';

export const CardDetailItem = viewStub('CardDetailItem');
