import { viewStub } from '@/components/stubs';

export const FaqLastTrxItem = viewStub('FaqLastTrxItem');
