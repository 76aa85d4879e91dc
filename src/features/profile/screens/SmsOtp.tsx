import { screenStub } from '@/components/stubs';

export const SmsOtp = screenStub('SmsOtp');
