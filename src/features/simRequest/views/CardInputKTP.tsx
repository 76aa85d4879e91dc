import { viewStub } from '@/components/stubs';

export const CardInputKTP = viewStub('CardInputKTP');
