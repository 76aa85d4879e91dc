import { viewStub } from '@/components/stubs';

export const Countdown = viewStub('Countdown');
