import { viewStub } from '@/components/stubs';

export const RedeemDetail = viewStub('RedeemDetail');
