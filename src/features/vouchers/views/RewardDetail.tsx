import { viewStub } from '@/components/stubs';

export const RewardDetail = viewStub('RewardDetail');
