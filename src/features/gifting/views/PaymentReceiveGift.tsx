import { viewStub } from '@/components/stubs';

export const PaymentReceiveGift = viewStub('PaymentReceiveGift');
