import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    OTPPULSA: { paymentUrl: string; isBTTP?: boolean };
  }
}

export const OtpPulsa = screenStub('OtpPulsa');
