import { screenStub } from '@/components/stubs';

export const Subscriptions = screenStub('Subscriptions');
