import { viewStub } from '@/components/stubs';

export const PodcastSelectionList = viewStub('PodcastSelectionList');
