import { screenStub } from '@/components/stubs';

export const DetailLoyaltyReward = screenStub('DetailLoyaltyReward');
