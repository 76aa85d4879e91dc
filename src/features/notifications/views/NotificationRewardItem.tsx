import { viewStub } from '@/components/stubs';

export const NotificationRewardItem = viewStub('NotificationRewardItem');
