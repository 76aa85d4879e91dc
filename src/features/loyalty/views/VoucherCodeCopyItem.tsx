import { viewStub } from '@/components/stubs';

export const VoucherCodeCopyItem = viewStub('VoucherCodeCopyItem');
