import { screenStub } from '@/components/stubs';

export const NotificationUpdate = screenStub('NotificationUpdate');
