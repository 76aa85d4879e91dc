import { screenStub } from '@/components/stubs';

export const TicketList = screenStub('TicketList');
