import { viewStub } from '@/components/stubs';

export const CardBannerFaq = viewStub('CardBannerFaq');
