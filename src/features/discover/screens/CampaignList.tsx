import { screenStub } from '@/components/stubs';

export const CampaignList = screenStub('CampaignList');
