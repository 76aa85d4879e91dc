import { viewStub } from '@/components/stubs';

export const PaymentPendingAlfamart = viewStub('PaymentPendingAlfamart');
