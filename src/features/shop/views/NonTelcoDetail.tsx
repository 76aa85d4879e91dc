import { viewStub } from '@/components/stubs';

export const NonTelcoDetail = viewStub('NonTelcoDetail');
