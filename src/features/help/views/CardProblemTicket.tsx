import { viewStub } from '@/components/stubs';

export const CardProblemTicket = viewStub('CardProblemTicket');
