import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTSHOPEEPAY: ChannelParams;
  }
}

export const PaymentShopeePay = screenStub('PaymentShopeePay');
