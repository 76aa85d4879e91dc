import { viewStub } from '@/components/stubs';

export const DiscoverDetailPage = viewStub('DiscoverDetailPage');
