import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTDANA: ChannelParams & { isFromInbox?: boolean };
  }
}

export const PaymentDana = screenStub('PaymentDana');
