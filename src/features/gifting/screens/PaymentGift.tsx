import { screenStub } from '@/components/stubs';

export const PaymentGift = screenStub('PaymentGift');
