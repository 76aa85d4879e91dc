import { screenStub } from '@/components/stubs';

export const SubscriptionsAddonDetail = screenStub('SubscriptionsAddonDetail');
