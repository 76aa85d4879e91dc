import { viewStub } from '@/components/stubs';

export const SuccessActivation = viewStub('SuccessActivation');
