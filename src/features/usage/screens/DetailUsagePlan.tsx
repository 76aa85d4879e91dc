import { screenStub } from '@/components/stubs';

export const DetailUsagePlan = screenStub('DetailUsagePlan');
