import { viewStub } from '@/components/stubs';

export const ModalUpdateNikNokk = viewStub('ModalUpdateNikNokk');
