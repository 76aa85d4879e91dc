import { viewStub } from '@/components/stubs';

export const ModalDetailVoucher = viewStub('ModalDetailVoucher');
