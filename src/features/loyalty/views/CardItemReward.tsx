import { viewStub } from '@/components/stubs';

export const CardItemReward = viewStub('CardItemReward');
