import { screenStub } from '@/components/stubs';

export const Reward = screenStub('Reward');
