import { screenStub } from '@/components/stubs';

export const RedeemSuccess = screenStub('RedeemSuccess');
