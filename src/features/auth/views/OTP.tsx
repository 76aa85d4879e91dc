import { viewStub } from '@/components/stubs';

export const OTP = viewStub('OTP');
