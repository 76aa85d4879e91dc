import { viewStub } from '@/components/stubs';

export const NotificationInboxItem = viewStub('NotificationInboxItem');
