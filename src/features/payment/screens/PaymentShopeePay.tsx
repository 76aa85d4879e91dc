import { screenStub } from '@/components/stubs';

export const PaymentShopeePay = screenStub('PaymentShopeePay');
