import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTAUTORENEWAL: { isFromBinding?: boolean };
  }
}

export const PaymentAutorenewal = screenStub('PaymentAutorenewal');
