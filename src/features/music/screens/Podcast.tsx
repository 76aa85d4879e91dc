import { screenStub } from '@/components/stubs';

export const Podcast = screenStub('Podcast');
