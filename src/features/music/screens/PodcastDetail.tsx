import { screenStub } from '@/components/stubs';

export const PodcastDetail = screenStub('PodcastDetail');
