import { screenStub } from '@/components/stubs';
import type { VoucherPageParams } from '@/features/payment/routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    VOUCHERPAYMENTMENU: VoucherPageParams;
  }
}

export const VoucherPaymentMenu = screenStub('VoucherPaymentMenu');
