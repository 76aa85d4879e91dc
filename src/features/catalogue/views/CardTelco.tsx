import { viewStub } from '@/components/stubs';

export const CardTelco = viewStub('CardTelco');
