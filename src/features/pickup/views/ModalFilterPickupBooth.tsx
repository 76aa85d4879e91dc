import { viewStub } from '@/components/stubs';

export const ModalFilterPickupBooth = viewStub('ModalFilterPickupBooth');
