import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEPACKAGE: {
      planId?: string;
      autoSelectType?: string;
      isSelectBundle?: boolean;
      isNotShowingPopupReferral?: boolean;
    };
  }
}

export const ChoosePackages = screenStub('ChoosePackages');
