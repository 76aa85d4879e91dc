import { screenStub } from '@/components/stubs';
import type { SubmitOrder } from '@/features/payment/routeParams';

declare module '@/navigation/routes' {
  interface RouteParams {
    CHOOSEADDON: { isEdit?: boolean; submitOrder?: SubmitOrder };
  }
}

export const ChooseAddOn = screenStub('ChooseAddOn');
