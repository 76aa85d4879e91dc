import { viewStub } from '@/components/stubs';

export const InputArea = viewStub('InputArea');
