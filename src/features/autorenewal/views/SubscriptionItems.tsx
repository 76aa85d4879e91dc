import { viewStub } from '@/components/stubs';

export const SubscriptionItems = viewStub('SubscriptionItems');
