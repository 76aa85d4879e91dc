import { screenStub } from '@/components/stubs';

export const IdentityRegistration = screenStub('IdentityRegistration');
