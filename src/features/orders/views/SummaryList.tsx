import { viewStub } from '@/components/stubs';

export const SummaryList = viewStub('SummaryList');
