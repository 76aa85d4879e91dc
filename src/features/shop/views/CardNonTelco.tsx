import { viewStub } from '@/components/stubs';

export const CardNonTelco = viewStub('CardNonTelco');
