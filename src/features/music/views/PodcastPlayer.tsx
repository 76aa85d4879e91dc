import { viewStub } from '@/components/stubs';

export const PodcastPlayer = viewStub('PodcastPlayer');
