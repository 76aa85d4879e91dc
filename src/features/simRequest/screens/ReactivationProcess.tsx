import { screenStub } from '@/components/stubs';

export const ReactivationProcess = screenStub('ReactivationProcess');
