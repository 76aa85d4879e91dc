import { viewStub } from '@/components/stubs';

export const ModalLatLong = viewStub('ModalLatLong');
