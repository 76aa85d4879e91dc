import { viewStub } from '@/components/stubs';

export const PaymentPendingVirtualAccount = viewStub('PaymentPendingVirtualAccount');
