import { viewStub } from '@/components/stubs';

export const Text = viewStub('Text');
