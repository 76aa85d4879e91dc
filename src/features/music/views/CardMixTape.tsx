import { viewStub } from '@/components/stubs';

export const CardMixTape = viewStub('CardMixTape');
