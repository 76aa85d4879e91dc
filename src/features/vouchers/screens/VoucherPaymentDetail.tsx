import { screenStub } from '@/components/stubs';

export const VoucherPaymentDetail = screenStub('VoucherPaymentDetail');
