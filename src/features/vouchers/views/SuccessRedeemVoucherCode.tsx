import { viewStub } from '@/components/stubs';

export const SuccessRedeemVoucherCode = viewStub('SuccessRedeemVoucherCode');
