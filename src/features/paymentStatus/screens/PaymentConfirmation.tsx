import { screenStub } from '@/components/stubs';

export const PaymentConfirmation = screenStub('PaymentConfirmation');
