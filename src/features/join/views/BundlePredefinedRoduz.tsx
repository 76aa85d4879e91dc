import { viewStub } from '@/components/stubs';

export const BundlePredefinedRoduz = viewStub('BundlePredefinedRoduz');
