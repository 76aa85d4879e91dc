import { screenStub } from '@/components/stubs';
import type { LinkingParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    LINKPAYMENTWEBVIEW: LinkingParams & { source: { uri: string }; prefix: string };
  }
}

export const LinkPaymentWebView = screenStub('LinkPaymentWebView');
