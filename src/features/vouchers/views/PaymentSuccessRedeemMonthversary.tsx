import { viewStub } from '@/components/stubs';

export const PaymentSuccessRedeemMonthversary = viewStub('PaymentSuccessRedeemMonthversary');
