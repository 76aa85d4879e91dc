import { screenStub } from '@/components/stubs';

export const PaymentAutorenewal = screenStub('PaymentAutorenewal');
