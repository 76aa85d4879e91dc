import { screenStub } from '@/components/stubs';

export const UsagePlan = screenStub('UsagePlan');
