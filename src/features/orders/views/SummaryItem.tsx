import { viewStub } from '@/components/stubs';

export const SummaryItem = viewStub('SummaryItem');
