import { screenStub } from '@/components/stubs';

export const VoucherInboxDetail = screenStub('VoucherInboxDetail');
