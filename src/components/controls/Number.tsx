import { viewStub } from '@/components/stubs';

export const Number = viewStub('Number');
