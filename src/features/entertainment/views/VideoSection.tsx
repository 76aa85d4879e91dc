import { viewStub } from '@/components/stubs';

export const VideoSection = viewStub('VideoSection');
