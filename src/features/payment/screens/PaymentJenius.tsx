import { screenStub } from '@/components/stubs';

export const PaymentJenius = screenStub('PaymentJenius');
