import { viewStub } from '@/components/stubs';

export const ModalTnCKelvoSpace = viewStub('ModalTnCKelvoSpace');
