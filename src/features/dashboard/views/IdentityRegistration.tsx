import { viewStub } from '@/components/stubs';

export const IdentityRegistration = viewStub('IdentityRegistration');
