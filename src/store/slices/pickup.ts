import { createSlice } from '../createSlice';

export type PickupPoint = {
  /** A booth that was read back from an order may have none. */
  id?: string | number;
  sla?: string | number;
  type?: string;
  name?: string;
  stock?: string | number;
  phone?: string;
  address?: string;
  open_at?: string;
  open_status?: boolean | number | null;
  zip_code?: string;
  latitude?: string | number;
  longitude?: string | number;
  district_id?: string | number;
  booth_type?: string | null;
  pay_on_premise?: boolean | number | string | null;
  is_change_sim?: boolean | number;
  sim_card_price?: number;
  /** Kilometres from the user. */
  distance?: number | string | null;
};

/** A list is lost when the server was not asked or did not answer. */
export type OutletList = { isLoading: boolean; isEmpty: boolean; isLost?: boolean; data: PickupPoint[] };

const emptyList: OutletList = { isLoading: false, isEmpty: false, data: [] };

type PickupState = {
  pickupList: OutletList;
  indomaretList: OutletList;
  alfamartList: OutletList;
  boothLocationDetail: OutletList;
};

const initial: PickupState = {
  pickupList: emptyList,
  indomaretList: emptyList,
  alfamartList: emptyList,
  boothLocationDetail: emptyList,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setPickupList = slice.merge('SET_PICKUP_LIST', 'pickupList');
export const setIndomaretList = slice.merge('SET_INDOMARET_LIST', 'indomaretList');
export const setAlfamartList = slice.merge('SET_ALFAMART_LIST', 'alfamartList');
export const setBoothLocationDetail = slice.merge('SET_BOOT_LOCATION_DETAIL', 'boothLocationDetail');
export const clearPickupList = slice.reset('CLEAR_PICKUP_LIST');
