import { screenStub } from '@/components/stubs';

export const VoucherProfileMenu = screenStub('VoucherProfileMenu');
