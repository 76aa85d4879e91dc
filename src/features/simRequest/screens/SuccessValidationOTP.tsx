import { screenStub } from '@/components/stubs';

export const SuccessValidationOTP = screenStub('SuccessValidationOTP');
