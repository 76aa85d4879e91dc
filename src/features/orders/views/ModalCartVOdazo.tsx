import { viewStub } from '@/components/stubs';

export const ModalCartVOdazo = viewStub('ModalCartVOdazo');
