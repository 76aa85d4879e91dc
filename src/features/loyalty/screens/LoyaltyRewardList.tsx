import { screenStub } from '@/components/stubs';

export const LoyaltyRewardList = screenStub('LoyaltyRewardList');
