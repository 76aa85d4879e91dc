import { viewStub } from '@/components/stubs';

export const TrackingPacket = viewStub('TrackingPacket');
