import { viewStub } from '@/components/stubs';

export const CardBannerKStamp = viewStub('CardBannerKStamp');
