import { viewStub } from '@/components/stubs';

export const CardCreditRoduz = viewStub('CardCreditRoduz');
