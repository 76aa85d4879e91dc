import { viewStub } from '@/components/stubs';

export const BannerPromo = viewStub('BannerPromo');
