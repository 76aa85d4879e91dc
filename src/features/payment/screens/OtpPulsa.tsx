import { screenStub } from '@/components/stubs';

export const OtpPulsa = screenStub('OtpPulsa');
