/*
 * Supports buying goods other than plans: the item lists, the variant popup and choice, the stock
 * reservation and the delivery address. A purchase passes through the popup to a chosen variant
 * and then to a reservation, whose answer also ends its loading flag. clearDataTrxNonTelco clears
 * that path in one action, yet leaves the item lists, the category filter and the address for a
 * next purchase.
 */
import type { ProductId } from '../catalogueRecords';
import { createSlice } from '../createSlice';
import type { NonTelcoCategory, NonTelcoItem, NonTelcoMap, NonTelcoVariantChoice } from '../nonTelcoRecords';
import { doNothing } from '../shapes';
import type { NonTelcoCartLine } from './order';

export type VariantPopupRequest = {
  isVisible: boolean;
  type?: 'cart' | 'buy';
  data?: Partial<NonTelcoItem>;
  isEdit?: boolean;
  /**
   * A function held in state. JSON drops functions, so it would be gone after a trip through
   * storage.
   */
  onPressButton?: (line: NonTelcoCartLine) => unknown;
};

export type ReserveStockRequest = Record<'order_id' | 'variant_id' | 'merchandise_id', ProductId>;

export type ReserveStockData = { data: Partial<ReserveStockRequest>; isSoldout: boolean };

export type NonTelcoDelivery = {
  name: string;
  phone: string;
  address: string;
  latlong: string;
  zipCode: string;
  district: string;
  subDistrict: string;
  city: string;
  titleLatLong: string;
  addressLatLong: string;
};

type NontelcoState = {
  listNonTelcoItem: NonTelcoMap;
  listNonTelcoFilter: NonTelcoMap;
  categoryFilter: NonTelcoCategory[];
  popupVariant: VariantPopupRequest;
  selectedVariant: NonTelcoVariantChoice;
  isLoadingReserve: boolean;
  reserveStockData: ReserveStockData;
  delivery: NonTelcoDelivery;
};

const initial: NontelcoState = {
  listNonTelcoItem: {},
  listNonTelcoFilter: {},
  categoryFilter: [],
  popupVariant: { type: 'cart', data: {}, isEdit: false, isVisible: false, onPressButton: doNothing },
  selectedVariant: {},
  isLoadingReserve: false,
  reserveStockData: { data: {}, isSoldout: false },
  delivery: {
    name: '',
    phone: '',
    address: '',
    latlong: '',
    zipCode: '',
    district: '',
    subDistrict: '',
    city: '',
    titleLatLong: '',
    addressLatLong: '',
  },
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setNonTelcoListItem = slice.set('SET_ITEM_LIST_NONTELCO', 'listNonTelcoItem');
export const setNonTelcoListItemFilter = slice.set('SET_ITEM_LIST_FILTER_NONTELCO', 'listNonTelcoFilter');
export const clearNonTelcoListItemFilter = slice.clear('CLEAR_ITEM_LIST_FILTER_NONTELCO', 'listNonTelcoFilter');
export const setCategoryFilter = slice.set('SET_FILTER_CATEGORY', 'categoryFilter');
/**
 * Uses set and not merge, so the defaults in initial are not filled in: a request of just
 * isVisible leaves type and onPressButton undefined.
 */
export const setPopUpVariant = slice.set('SET_POPUP_VARIANT', 'popupVariant');
/**
 * Merged, so a choice can be made in parts. Clear it before turning to another item, or parts of
 * the old choice would mix with the new.
 */
export const setSelectedVariant = slice.merge('SET_SELECTED_VARIANT', 'selectedVariant');
export const clearSelectedVariant = slice.clear('CLEAR_SELECTED_VARIANT', 'selectedVariant');
export const setLoadingReserveStock = slice.set('SET_LODING_RESERVE_STOCK', 'isLoadingReserve');
/**
 * Stores the answer and ends loading in one step, so no reader sees loading over while the old
 * reservation is still there. A request that ends without an answer has to lower the flag itself,
 * through setLoadingReserveStock or a clear.
 */
export const setReserveStockData = slice.on<ReserveStockData>('SET_DATA_RESERVE_STOCK', (state, reserveStockData) => ({
  ...state,
  reserveStockData,
  isLoadingReserve: false,
}));
/**
 * Takes the loading flag along, so clearing during a request does not leave the screen waiting.
 */
export const clearReserveStockData = slice.clear('CLEAR_DATA_RESERVE_STOCKS', 'reserveStockData', 'isLoadingReserve');
export const setDeliveryNonTelco = slice.merge('SET_DELIVERY_ADDRESS_NONTELCO', 'delivery');
export const clearDeliveryNonTelco = slice.clear('CLEAR_DELIVERY_ADDRESS_NONTELCO', 'delivery');
export const clearDataTrxNonTelco = slice.clear(
  'CLEAR_DATA_TRANSACTION_NONTELCO',
  'popupVariant',
  'selectedVariant',
  'isLoadingReserve',
  'reserveStockData',
);
