import { viewStub } from '@/components/stubs';

export const TermsKStamp = viewStub('TermsKStamp');
