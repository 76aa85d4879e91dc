import { viewStub } from '@/components/stubs';

export const CardKelvoskop = viewStub('CardKelvoskop');
