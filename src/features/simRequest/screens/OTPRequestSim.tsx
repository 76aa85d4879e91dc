import { screenStub } from '@/components/stubs';

export const OTPRequestSim = screenStub('OTPRequestSim');
