import { viewStub } from '@/components/stubs';

export const PaymentPendingRetailink = viewStub('PaymentPendingRetailink');
