import { viewStub } from '@/components/stubs';

export const CardPodcast = viewStub('CardPodcast');
