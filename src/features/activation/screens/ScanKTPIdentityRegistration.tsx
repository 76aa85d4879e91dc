import { screenStub } from '@/components/stubs';

export const ScanKTPIdentityRegistration = screenStub('ScanKTPIdentityRegistration');
