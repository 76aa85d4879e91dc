import { viewStub } from '@/components/stubs';

export const CardVoucherScooped = viewStub('CardVoucherScooped');
