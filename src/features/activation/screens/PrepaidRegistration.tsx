import { screenStub } from '@/components/stubs';

export const PrepaidRegistration = screenStub('PrepaidRegistration');
