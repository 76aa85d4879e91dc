import { viewStub } from '@/components/stubs';

export const PaymentPendingIndomaret = viewStub('PaymentPendingIndomaret');
