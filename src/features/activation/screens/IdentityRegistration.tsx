import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    IDENTITYREGISTRATION: { isUpdateData?: boolean };
  }
}

export const IdentityRegistration = screenStub('IdentityRegistration');
