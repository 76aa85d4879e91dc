import { viewStub } from '@/components/stubs';

export const AddonListRoduz = viewStub('AddonListRoduz');
