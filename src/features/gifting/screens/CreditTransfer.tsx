import { screenStub } from '@/components/stubs';

export const CreditTransfer = screenStub('CreditTransfer');
