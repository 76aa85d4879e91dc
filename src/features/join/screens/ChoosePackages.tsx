import { screenStub } from '@/components/stubs';
import type { SubmitOrder } from '@/features/payment/routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEPACKAGE: {
      planId?: string;
      autoSelectType?: string;
      isSelectBundle?: boolean;
      isNotShowingPopupReferral?: boolean;
      isEdit?: boolean;
      submitOrder?: SubmitOrder;
    };
  }
}

export const ChoosePackages = screenStub('ChoosePackages');
