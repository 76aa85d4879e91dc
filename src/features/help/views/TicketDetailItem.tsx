import { viewStub } from '@/components/stubs';

export const TicketDetailItem = viewStub('TicketDetailItem');
