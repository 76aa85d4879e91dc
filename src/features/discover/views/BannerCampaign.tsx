import { viewStub } from '@/components/stubs';

export const BannerCampaign = viewStub('BannerCampaign');
