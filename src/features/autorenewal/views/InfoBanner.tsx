import { viewStub } from '@/components/stubs';

export const InfoBanner = viewStub('InfoBanner');
