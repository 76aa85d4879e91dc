import { screenStub } from '@/components/stubs';

export const VoucherPaymentRoduz = screenStub('VoucherPaymentRoduz');
