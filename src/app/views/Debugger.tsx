import { viewStub } from '@/components/stubs';

export const Debugger = viewStub('Debugger');
