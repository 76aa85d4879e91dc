import { viewStub } from '@/components/stubs';

export const FaqLastTransaction = viewStub('FaqLastTransaction');
