import { viewStub } from '@/components/stubs';

export const HeaderListReward = viewStub('HeaderListReward');
