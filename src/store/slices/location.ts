/*
 * Holds two places side by side: a delivery address, together with the price list and payment
 * conditions that go with it, and a pickup point. The address is written through merge and the
 * pickup point through set, and each has a clear of its own, so changing one leaves the other as
 * it was. clearLocation goes through the slice's reset, as logout does.
 */
import { createSlice } from '../createSlice';
import type { LogisticPaymentCondition, LogisticPriceList } from './logistic';
import type { PickupPoint } from './pickup';

export type DeliveryLocation = {
  city: string;
  address: string;
  latlong: string;
  zipCode: string;
  district: string;
  subDistrict: string;
  /**
   * Null means that no price list is held, which differs from a list without entries.
   */
  priceList: LogisticPriceList | null;
  paymentCondition: LogisticPaymentCondition | null;
};

type LocationState = {
  delivery: DeliveryLocation;
  pickupLocation: PickupPoint;
};

const initial: LocationState = {
  delivery: {
    city: '',
    address: '',
    latlong: '',
    zipCode: '',
    district: '',
    subDistrict: '',
    priceList: null,
    paymentCondition: null,
  },
  pickupLocation: {
    id: '',
    sla: '',
    type: '',
    name: '',
    stock: '',
    phone: '',
    address: '',
    open_at: '',
    zip_code: '',
    latitude: '',
    longitude: '',
  },
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setLocDelivery = slice.merge('SET_LOC_DELIVERY', 'delivery');
export const clearLocDelivery = slice.clear('CLEAR_LOC_DELIVERY', 'delivery');
export const setPickupLocation = slice.set('SET_LOC_PICKUP', 'pickupLocation');
export const clearPickupLocation = slice.clear('CLEAR_LOC_PICKUP', 'pickupLocation');
export const clearLocation = slice.reset('CLEAR_LOCATION');
