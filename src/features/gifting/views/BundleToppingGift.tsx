import { viewStub } from '@/components/stubs';

export const BundleToppingGift = viewStub('BundleToppingGift');
