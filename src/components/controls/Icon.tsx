import { viewStub } from '@/components/stubs';

export const Icon = viewStub('Icon');
