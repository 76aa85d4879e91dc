import { viewStub } from '@/components/stubs';

export const MapPickupBooth = viewStub('MapPickupBooth');
