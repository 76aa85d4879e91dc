import { viewStub } from '@/components/stubs';

export const MixtapePlayer = viewStub('MixtapePlayer');
