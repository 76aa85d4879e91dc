import { viewStub } from '@/components/stubs';

export const ModalAddOnRegion = viewStub('ModalAddOnRegion');
