import { viewStub } from '@/components/stubs';

export const DiscoverPanel = viewStub('DiscoverPanel');
