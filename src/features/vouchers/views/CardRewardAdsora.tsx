import { viewStub } from '@/components/stubs';

export const CardRewardAdsora = viewStub('CardRewardAdsora');
