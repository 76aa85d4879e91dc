import { viewStub } from '@/components/stubs';

export const PaymentSuccessRenew = viewStub('PaymentSuccessRenew');
