import { viewStub } from '@/components/stubs';

export const ArrowBtn = viewStub('ArrowBtn');
