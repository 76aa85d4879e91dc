import { viewStub } from '@/components/stubs';

export const PaymentPendingJenius = viewStub('PaymentPendingJenius');
