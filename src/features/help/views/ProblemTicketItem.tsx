import { viewStub } from '@/components/stubs';

export const ProblemTicketItem = viewStub('ProblemTicketItem');
