import { viewStub } from '@/components/stubs';

export const CardLoyaltyReward = viewStub('CardLoyaltyReward');
