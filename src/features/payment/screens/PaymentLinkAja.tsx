import { screenStub } from '@/components/stubs';

export const PaymentLinkAja = screenStub('PaymentLinkAja');
