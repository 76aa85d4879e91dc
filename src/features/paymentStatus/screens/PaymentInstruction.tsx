import { screenStub } from '@/components/stubs';

export const PaymentInstruction = screenStub('PaymentInstruction');
