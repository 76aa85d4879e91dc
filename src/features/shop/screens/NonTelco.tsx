import { screenStub } from '@/components/stubs';

export const NonTelco = screenStub('NonTelco');
