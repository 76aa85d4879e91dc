import { screenStub } from '@/components/stubs';

export const ReregisterNikNokkSuccess = screenStub('ReregisterNikNokkSuccess');
