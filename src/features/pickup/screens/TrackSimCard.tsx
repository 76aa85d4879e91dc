import { screenStub } from '@/components/stubs';

export const TrackSimCard = screenStub('TrackSimCard');
