import { viewStub } from '@/components/stubs';

export const LBPEventList = viewStub('LBPEventList');
