import { screenStub } from '@/components/stubs';
import type { ChannelParams } from '@/features/payment/routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTCONFIRMATION: Omit<ChannelParams, 'paymentType'> & { isRequestNewSimFree?: boolean };
  }
}

export const PaymentConfirmation = screenStub('PaymentConfirmation');
