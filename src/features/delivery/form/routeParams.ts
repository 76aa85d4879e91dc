import type { NonTelcoDelivery } from '@/store/slices/nontelco';

export type SavedDeliveryAddress = NonTelcoDelivery;

export type DeliverySimRouteParams = {
  option?: string;
  requestNewSIM?: boolean;
  isReqSimActiveUser?: boolean;
  isChangeProfileAddress?: boolean;
  addressFromNavigate?: Partial<SavedDeliveryAddress>;
  /** Stores the address and goes back. */
  onSaveAddress?: (address: SavedDeliveryAddress) => unknown;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    DELIVERYSIM: DeliverySimRouteParams;
  }
}
