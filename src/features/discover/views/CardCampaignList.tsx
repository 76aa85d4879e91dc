import { viewStub } from '@/components/stubs';

export const CardCampaignList = viewStub('CardCampaignList');
