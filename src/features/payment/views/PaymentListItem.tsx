import { viewStub } from '@/components/stubs';

export const PaymentListItem = viewStub('PaymentListItem');
