import { viewStub } from '@/components/stubs';

export const PaymentSuccessPayAtLocation = viewStub('PaymentSuccessPayAtLocation');
