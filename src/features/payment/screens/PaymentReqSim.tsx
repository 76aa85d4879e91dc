import { screenStub } from '@/components/stubs';

export const PaymentReqSim = screenStub('PaymentReqSim');
