import { viewStub } from '@/components/stubs';

export const CardCampaignFlashSale = viewStub('CardCampaignFlashSale');
