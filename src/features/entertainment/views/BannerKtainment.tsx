import { viewStub } from '@/components/stubs';

export const BannerKtainment = viewStub('BannerKtainment');
