import { viewStub } from '@/components/stubs';

export const NotificationTrxItem = viewStub('NotificationTrxItem');
