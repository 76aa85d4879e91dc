import { viewStub } from '@/components/stubs';

export const MixtapeSide = viewStub('MixtapeSide');
