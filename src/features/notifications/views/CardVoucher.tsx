import { viewStub } from '@/components/stubs';

export const CardVoucher = viewStub('CardVoucher');
