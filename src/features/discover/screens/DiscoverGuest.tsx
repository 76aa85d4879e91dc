import { screenStub } from '@/components/stubs';

export const DiscoverGuest = screenStub('DiscoverGuest');
