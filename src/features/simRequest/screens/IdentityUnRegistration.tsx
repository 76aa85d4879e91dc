import { screenStub } from '@/components/stubs';

export const IdentityUnRegistration = screenStub('IdentityUnRegistration');
