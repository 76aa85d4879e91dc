import { screenStub } from '@/components/stubs';

export const NotificationTransaction = screenStub('NotificationTransaction');
