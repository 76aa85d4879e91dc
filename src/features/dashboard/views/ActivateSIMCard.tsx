import { viewStub } from '@/components/stubs';

export const ActivateSIMCard = viewStub('ActivateSIMCard');
