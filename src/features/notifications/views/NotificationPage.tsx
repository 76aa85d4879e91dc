import { viewStub } from '@/components/stubs';

export const NotificationPage = viewStub('NotificationPage');
