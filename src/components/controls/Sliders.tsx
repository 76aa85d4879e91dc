import { viewStub } from '@/components/stubs';

export const Sliders = viewStub('Sliders');
