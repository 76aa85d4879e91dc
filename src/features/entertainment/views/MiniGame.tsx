import { viewStub } from '@/components/stubs';

export const MiniGame = viewStub('MiniGame');
