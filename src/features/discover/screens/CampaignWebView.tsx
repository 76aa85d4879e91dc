import { screenStub } from '@/components/stubs';

export const CampaignWebView = screenStub('CampaignWebView');
