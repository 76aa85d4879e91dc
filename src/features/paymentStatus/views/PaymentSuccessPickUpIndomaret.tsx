import { viewStub } from '@/components/stubs';

export const PaymentSuccessPickUpIndomaret = viewStub('PaymentSuccessPickUpIndomaret');
