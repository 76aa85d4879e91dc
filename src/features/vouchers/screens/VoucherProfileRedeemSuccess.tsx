import { screenStub } from '@/components/stubs';

export const VoucherProfileRedeemSuccess = screenStub('VoucherProfileRedeemSuccess');
