import { viewStub } from '@/components/stubs';

export const HeaderKStamp = viewStub('HeaderKStamp');
