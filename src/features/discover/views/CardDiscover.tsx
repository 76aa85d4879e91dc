import { viewStub } from '@/components/stubs';

export const CardDiscover = viewStub('CardDiscover');
