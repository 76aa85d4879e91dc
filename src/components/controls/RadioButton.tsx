import { viewStub } from '@/components/stubs';

export const RadioButton = viewStub('RadioButton');
