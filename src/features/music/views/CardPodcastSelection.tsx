import { viewStub } from '@/components/stubs';

export const CardPodcastSelection = viewStub('CardPodcastSelection');
