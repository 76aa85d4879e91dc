import { viewStub } from '@/components/stubs';

export const DoubleTabContent = viewStub('DoubleTabContent');
