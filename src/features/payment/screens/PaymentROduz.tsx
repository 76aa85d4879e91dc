import { screenStub } from '@/components/stubs';

export const PaymentROduz = screenStub('PaymentROduz');
