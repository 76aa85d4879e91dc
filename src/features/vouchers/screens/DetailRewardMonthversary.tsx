import { screenStub } from '@/components/stubs';

export const DetailRewardMonthversary = screenStub('DetailRewardMonthversary');
