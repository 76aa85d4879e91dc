import { viewStub } from '@/components/stubs';

export const Input = viewStub('Input');
