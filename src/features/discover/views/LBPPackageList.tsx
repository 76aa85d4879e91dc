import { viewStub } from '@/components/stubs';

export const LBPPackageList = viewStub('LBPPackageList');
