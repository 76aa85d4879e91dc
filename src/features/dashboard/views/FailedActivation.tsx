import { viewStub } from '@/components/stubs';

export const FailedActivation = viewStub('FailedActivation');
