import { screenStub } from '@/components/stubs';

export const PaymentDana = screenStub('PaymentDana');
