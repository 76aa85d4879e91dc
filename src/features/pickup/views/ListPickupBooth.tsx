import { viewStub } from '@/components/stubs';

export const ListPickupBooth = viewStub('ListPickupBooth');
