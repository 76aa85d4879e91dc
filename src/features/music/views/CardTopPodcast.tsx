import { viewStub } from '@/components/stubs';

export const CardTopPodcast = viewStub('CardTopPodcast');
