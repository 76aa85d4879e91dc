import { viewStub } from '@/components/stubs';

export const AmountKstamp = viewStub('AmountKstamp');
