import { viewStub } from '@/components/stubs';

export const TicketListContainer = viewStub('TicketListContainer');
