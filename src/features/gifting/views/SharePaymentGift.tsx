import { viewStub } from '@/components/stubs';

export const SharePaymentGift = viewStub('SharePaymentGift');
