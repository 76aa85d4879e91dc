import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTOVO: ChannelParams;
  }
}

export const PaymentOvo = screenStub('PaymentOvo');
