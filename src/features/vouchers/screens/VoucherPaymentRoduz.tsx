import { screenStub } from '@/components/stubs';
import type { VoucherPageParams } from '@/features/payment/routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERPAYMAENTIJOIN: VoucherPageParams;
  }
}

export const VoucherPaymentRoduz = screenStub('VoucherPaymentRoduz');
