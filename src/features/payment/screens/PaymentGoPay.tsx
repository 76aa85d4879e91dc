import { screenStub } from '@/components/stubs';

export const PaymentGoPay = screenStub('PaymentGoPay');
