import { viewStub } from '@/components/stubs';

export const PopUpKStamp = viewStub('PopUpKStamp');
