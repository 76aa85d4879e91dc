import { viewStub } from '@/components/stubs';

export const BundleCreditGift = viewStub('BundleCreditGift');
