import { screenStub } from '@/components/stubs';

export const ListRewardByCategory = screenStub('ListRewardByCategory');
