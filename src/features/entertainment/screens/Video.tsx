import { screenStub } from '@/components/stubs';

export const Video = screenStub('Video');
