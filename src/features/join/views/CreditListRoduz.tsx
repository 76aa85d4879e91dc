import { viewStub } from '@/components/stubs';

export const CreditListRoduz = viewStub('CreditListRoduz');
