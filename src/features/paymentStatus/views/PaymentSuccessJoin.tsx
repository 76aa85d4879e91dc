import { viewStub } from '@/components/stubs';

export const PaymentSuccessJoin = viewStub('PaymentSuccessJoin');
