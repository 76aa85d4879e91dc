import { viewStub } from '@/components/stubs';

export const ModalInfoKelvoSpace = viewStub('ModalInfoKelvoSpace');
