import { screenStub } from '@/components/stubs';

export const VoucherList = screenStub('VoucherList');
