import { viewStub } from '@/components/stubs';

export const PendingPayment = viewStub('PendingPayment');
