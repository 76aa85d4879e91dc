import { viewStub } from '@/components/stubs';

export const HistoryKStamp = viewStub('HistoryKStamp');
