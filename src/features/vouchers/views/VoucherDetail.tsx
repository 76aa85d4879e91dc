import { viewStub } from '@/components/stubs';

export const VoucherDetail = viewStub('VoucherDetail');
