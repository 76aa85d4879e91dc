import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTLINKAJA: ChannelParams;
  }
}

export const PaymentLinkAja = screenStub('PaymentLinkAja');
