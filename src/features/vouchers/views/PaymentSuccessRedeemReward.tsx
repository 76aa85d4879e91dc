import { viewStub } from '@/components/stubs';

export const PaymentSuccessRedeemReward = viewStub('PaymentSuccessRedeemReward');
