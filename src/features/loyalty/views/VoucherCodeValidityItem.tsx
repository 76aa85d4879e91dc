import { viewStub } from '@/components/stubs';

export const VoucherCodeValidityItem = viewStub('VoucherCodeValidityItem');
