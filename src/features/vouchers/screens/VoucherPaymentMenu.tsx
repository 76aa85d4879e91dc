import { screenStub } from '@/components/stubs';

export const VoucherPaymentMenu = screenStub('VoucherPaymentMenu');
