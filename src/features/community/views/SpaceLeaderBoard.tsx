import { viewStub } from '@/components/stubs';

export const SpaceLeaderBoard = viewStub('SpaceLeaderBoard');
