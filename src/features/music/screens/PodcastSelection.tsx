import { screenStub } from '@/components/stubs';

export const PodcastSelection = screenStub('PodcastSelection');
