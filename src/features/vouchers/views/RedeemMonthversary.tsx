import { viewStub } from '@/components/stubs';

export const RedeemMonthversary = viewStub('RedeemMonthversary');
