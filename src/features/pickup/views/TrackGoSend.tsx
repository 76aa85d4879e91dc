import { viewStub } from '@/components/stubs';

export const TrackGoSend = viewStub('TrackGoSend');
