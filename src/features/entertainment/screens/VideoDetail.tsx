import { screenStub } from '@/components/stubs';

export const VideoDetail = screenStub('VideoDetail');
