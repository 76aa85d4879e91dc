import { screenStub } from '@/components/stubs';

export const VoucherProfileDetail = screenStub('VoucherProfileDetail');
