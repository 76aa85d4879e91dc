import { viewStub } from '@/components/stubs';

export const ListDetailUsagePlan = viewStub('ListDetailUsagePlan');
