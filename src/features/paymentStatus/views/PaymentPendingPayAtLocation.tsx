import { viewStub } from '@/components/stubs';

export const PaymentPendingPayAtLocation = viewStub('PaymentPendingPayAtLocation');
