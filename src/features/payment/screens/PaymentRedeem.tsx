import { screenStub } from '@/components/stubs';

export const PaymentRedeem = screenStub('PaymentRedeem');
