import { viewStub } from '@/components/stubs';

export const Loading = viewStub('Loading');
