import { viewStub } from '@/components/stubs';

export const DoubleTabScreen = viewStub('DoubleTabScreen');
