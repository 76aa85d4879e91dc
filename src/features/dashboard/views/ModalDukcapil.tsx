import { viewStub } from '@/components/stubs';

export const ModalDukcapil = viewStub('ModalDukcapil');
