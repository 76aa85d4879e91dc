import { viewStub } from '@/components/stubs';

export const CardPopulerThread = viewStub('CardPopulerThread');
