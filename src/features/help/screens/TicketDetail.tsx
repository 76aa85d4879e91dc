import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    TICKETDETAIL: { isFromActivationRoduzLegacy?: boolean };
  }
}

export const TicketDetail = screenStub('TicketDetail');
