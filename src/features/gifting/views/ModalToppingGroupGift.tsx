import { viewStub } from '@/components/stubs';

export const ModalToppingGroupGift = viewStub('ModalToppingGroupGift');
