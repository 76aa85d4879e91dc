import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    EDITPROFILE: { requestSocmedBindingProvider?: string; onRequestSocmedBinding?: boolean };
  }
}

export const EditProfile = screenStub('EditProfile');
