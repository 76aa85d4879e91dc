import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTGOPAY: ChannelParams;
  }
}

export const PaymentGoPay = screenStub('PaymentGoPay');
