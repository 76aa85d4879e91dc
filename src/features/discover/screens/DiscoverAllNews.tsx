import { screenStub } from '@/components/stubs';

export const DiscoverAllNews = screenStub('DiscoverAllNews');
