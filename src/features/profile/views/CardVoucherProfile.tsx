import { viewStub } from '@/components/stubs';

export const CardVoucherProfile = viewStub('CardVoucherProfile');
