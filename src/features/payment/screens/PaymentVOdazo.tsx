import { screenStub } from '@/components/stubs';

export const PaymentVOdazo = screenStub('PaymentVOdazo');
