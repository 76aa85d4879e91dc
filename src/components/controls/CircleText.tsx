import { viewStub } from '@/components/stubs';

export const CircleText = viewStub('CircleText');
