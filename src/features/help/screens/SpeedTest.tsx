import { screenStub } from '@/components/stubs';

export const SpeedTest = screenStub('SpeedTest');
