import { viewStub } from '@/components/stubs';

export const BundleListRoduz = viewStub('BundleListRoduz');
