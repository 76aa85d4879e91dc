import { screenStub } from '@/components/stubs';

export const SubscriptionsWebview = screenStub('SubscriptionsWebview');
