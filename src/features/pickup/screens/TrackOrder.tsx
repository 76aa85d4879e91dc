import { screenStub } from '@/components/stubs';

export const TrackOrder = screenStub('TrackOrder');
