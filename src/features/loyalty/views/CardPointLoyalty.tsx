import { viewStub } from '@/components/stubs';

export const CardPointLoyalty = viewStub('CardPointLoyalty');
