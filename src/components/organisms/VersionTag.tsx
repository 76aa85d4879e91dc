import { viewStub } from '@/components/stubs';

export const VersionTag = viewStub('VersionTag');
