import { screenStub } from '@/components/stubs';
import type { PickupPoint } from '@/store/slices/pickup';

declare module '@/navigation/routes' {
  interface RouteParams {
    PICKUP: {
      isPaymentConfirmation?: boolean;
      isNearestOutlet?: boolean;
      selectedPickupBooth?: Partial<Record<'title' | 'phoneNumber' | 'description' | 'openAt', string>> & {
        distance: string | null;
        locationData: PickupPoint & { distance: number | null };
      };
    };
  }
}

export const Pickup = screenStub('Pickup');
