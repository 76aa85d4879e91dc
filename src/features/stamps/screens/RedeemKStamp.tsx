import { screenStub } from '@/components/stubs';

export const RedeemKStamp = screenStub('RedeemKStamp');
