import { viewStub } from '@/components/stubs';

export const CardVXQ = viewStub('CardVXQ');
