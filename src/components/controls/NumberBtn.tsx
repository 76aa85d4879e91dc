import { viewStub } from '@/components/stubs';

export const NumberBtn = viewStub('NumberBtn');
