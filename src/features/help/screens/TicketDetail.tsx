import { screenStub } from '@/components/stubs';

export const TicketDetail = screenStub('TicketDetail');
