import { viewStub } from '@/components/stubs';

export const Checkbox = viewStub('Checkbox');
