import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTDETAIL: Omit<ChannelParams, 'submitOrder'> & { checkoutUrl?: string };
  }
}

export const PaymentDetail = screenStub('PaymentDetail');
