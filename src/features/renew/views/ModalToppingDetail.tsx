import { viewStub } from '@/components/stubs';

export const ModalToppingDetail = viewStub('ModalToppingDetail');
