import { viewStub } from '@/components/stubs';

export const ListTotalUsagePlan = viewStub('ListTotalUsagePlan');
