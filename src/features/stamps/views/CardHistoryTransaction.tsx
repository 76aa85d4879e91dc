import { viewStub } from '@/components/stubs';

export const CardHistoryTransaction = viewStub('CardHistoryTransaction');
