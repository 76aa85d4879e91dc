import { viewStub } from '@/components/stubs';

export const CardKStamp = viewStub('CardKStamp');
