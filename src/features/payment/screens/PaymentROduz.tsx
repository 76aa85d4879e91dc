import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTIJOIN: { isChangePaymentMethod?: boolean };
  }
}

export const PaymentROduz = screenStub('PaymentROduz');
