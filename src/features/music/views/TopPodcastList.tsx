import { viewStub } from '@/components/stubs';

export const TopPodcastList = viewStub('TopPodcastList');
