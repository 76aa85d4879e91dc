import { viewStub } from '@/components/stubs';

export const PaymentPendingDana = viewStub('PaymentPendingDana');
