import { viewStub } from '@/components/stubs';

export const PaymentPendingOutlet = viewStub('PaymentPendingOutlet');
