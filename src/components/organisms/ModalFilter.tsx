import { viewStub } from '@/components/stubs';

export const ModalFilter = viewStub('ModalFilter');
