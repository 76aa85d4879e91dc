import { viewStub } from '@/components/stubs';

export const BannerCampaignFlashSale = viewStub('BannerCampaignFlashSale');
