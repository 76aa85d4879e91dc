import { screenStub } from '@/components/stubs';

export const PaymentOvo = screenStub('PaymentOvo');
