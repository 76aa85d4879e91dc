import { viewStub } from '@/components/stubs';

export const CardEmptyQuota = viewStub('CardEmptyQuota');
