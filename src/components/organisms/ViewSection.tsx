import { viewStub } from '@/components/stubs';

export const ViewSection = viewStub('ViewSection');
