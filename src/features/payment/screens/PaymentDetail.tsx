import { screenStub } from '@/components/stubs';

export const PaymentDetail = screenStub('PaymentDetail');
