import { viewStub } from '@/components/stubs';

export const ModalCenter = viewStub('ModalCenter');
