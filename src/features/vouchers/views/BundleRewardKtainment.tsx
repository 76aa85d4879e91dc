import { viewStub } from '@/components/stubs';

export const BundleRewardKtainment = viewStub('BundleRewardKtainment');
