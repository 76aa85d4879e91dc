import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    PREPAIDREGISTRATION: { canGoBack?: boolean };
  }
}

export const PrepaidRegistration = screenStub('PrepaidRegistration');
