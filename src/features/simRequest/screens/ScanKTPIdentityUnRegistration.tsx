import { screenStub } from '@/components/stubs';

export const ScanKTPIdentityUnRegistration = screenStub('ScanKTPIdentityUnRegistration');
