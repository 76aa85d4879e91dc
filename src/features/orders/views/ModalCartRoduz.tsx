import { viewStub } from '@/components/stubs';

export const ModalCartRoduz = viewStub('ModalCartRoduz');
