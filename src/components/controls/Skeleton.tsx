import { viewStub } from '@/components/stubs';

export const Skeleton = viewStub('Skeleton');
