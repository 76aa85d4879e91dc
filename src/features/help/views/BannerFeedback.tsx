import { viewStub } from '@/components/stubs';

export const BannerFeedback = viewStub('BannerFeedback');
