import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTJENIUS: ChannelParams;
  }
}

export const PaymentJenius = screenStub('PaymentJenius');
