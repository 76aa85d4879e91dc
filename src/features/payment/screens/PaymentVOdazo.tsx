import { screenStub } from '@/components/stubs';
import type { VoucherReturn } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTVODAZO: VoucherReturn & {
      transactionFrom?: string;
      isChangePaymentMethod?: boolean;
      isNewCheckOut?: boolean;
    };
  }
}

export const PaymentVOdazo = screenStub('PaymentVOdazo');
