import { viewStub } from '@/components/stubs';

export const Equalizer = viewStub('Equalizer');
