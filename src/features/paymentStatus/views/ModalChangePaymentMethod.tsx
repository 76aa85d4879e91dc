import { viewStub } from '@/components/stubs';

export const ModalChangePaymentMethod = viewStub('ModalChangePaymentMethod');
