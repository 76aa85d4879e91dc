import { viewStub } from '@/components/stubs';

export const ToggleButton = viewStub('ToggleButton');
