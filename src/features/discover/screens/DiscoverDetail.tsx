import { screenStub } from '@/components/stubs';

export const DiscoverDetail = screenStub('DiscoverDetail');
