import { viewStub } from '@/components/stubs';

export const PodcastList = viewStub('PodcastList');
