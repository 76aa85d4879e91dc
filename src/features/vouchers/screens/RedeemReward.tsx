import { screenStub } from '@/components/stubs';

export const RedeemReward = screenStub('RedeemReward');
