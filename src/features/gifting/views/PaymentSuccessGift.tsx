import { viewStub } from '@/components/stubs';

export const PaymentSuccessGift = viewStub('PaymentSuccessGift');
