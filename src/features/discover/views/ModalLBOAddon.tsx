import { viewStub } from '@/components/stubs';

export const ModalLBOAddon = viewStub('ModalLBOAddon');
