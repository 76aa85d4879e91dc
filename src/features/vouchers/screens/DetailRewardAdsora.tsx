import { screenStub } from '@/components/stubs';

export const DetailRewardAdsora = screenStub('DetailRewardAdsora');
