import { viewStub } from '@/components/stubs';

export const BundlePromoRoduz = viewStub('BundlePromoRoduz');
