import { viewStub } from '@/components/stubs';

export const SubscriptionPaymentMethod = viewStub('SubscriptionPaymentMethod');
