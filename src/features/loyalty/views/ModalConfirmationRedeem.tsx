import { viewStub } from '@/components/stubs';

export const ModalConfirmationRedeem = viewStub('ModalConfirmationRedeem');
