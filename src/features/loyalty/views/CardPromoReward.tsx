import { viewStub } from '@/components/stubs';

export const CardPromoReward = viewStub('CardPromoReward');
