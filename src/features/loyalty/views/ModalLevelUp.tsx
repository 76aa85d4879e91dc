import { viewStub } from '@/components/stubs';

export const ModalLevelUp = viewStub('ModalLevelUp');
