import { screenStub } from '@/components/stubs';

export const SpeedTestProcess = screenStub('SpeedTestProcess');
