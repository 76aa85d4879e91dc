import { viewStub } from '@/components/stubs';

export const Ribbon = viewStub('Ribbon');
