import { viewStub } from '@/components/stubs';

export const BundlePackageGift = viewStub('BundlePackageGift');
