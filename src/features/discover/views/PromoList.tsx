import { viewStub } from '@/components/stubs';

export const PromoList = viewStub('PromoList');
