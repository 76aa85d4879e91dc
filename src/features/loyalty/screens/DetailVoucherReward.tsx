import { screenStub } from '@/components/stubs';

export const DetailVoucherReward = screenStub('DetailVoucherReward');
