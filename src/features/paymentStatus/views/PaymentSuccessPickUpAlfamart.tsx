import { viewStub } from '@/components/stubs';

export const PaymentSuccessPickUpAlfamart = viewStub('PaymentSuccessPickUpAlfamart');
