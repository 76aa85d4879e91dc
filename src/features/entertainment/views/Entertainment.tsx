import { viewStub } from '@/components/stubs';

export const Entertainment = viewStub('Entertainment');
