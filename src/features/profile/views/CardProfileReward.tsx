import { viewStub } from '@/components/stubs';

export const CardProfileReward = viewStub('CardProfileReward');
