import { viewStub } from '@/components/stubs';

export const TrackStatusItem = viewStub('TrackStatusItem');
