import { viewStub } from '@/components/stubs';

export const PaymentFailed = viewStub('PaymentFailed');
