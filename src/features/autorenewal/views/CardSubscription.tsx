import { viewStub } from '@/components/stubs';

export const CardSubscription = viewStub('CardSubscription');
