import { screenStub } from '@/components/stubs';

export const CampaignDetail = screenStub('CampaignDetail');
