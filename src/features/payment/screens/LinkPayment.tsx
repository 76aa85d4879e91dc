import { screenStub } from '@/components/stubs';
import type { LinkingParams } from '../routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    LINKPAYMENT: LinkingParams;
  }
}

export const LinkPayment = screenStub('LinkPayment');
