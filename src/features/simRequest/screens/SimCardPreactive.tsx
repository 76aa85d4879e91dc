import { screenStub } from '@/components/stubs';

export const SimCardPreactive = screenStub('SimCardPreactive');
