import { createSlice } from '../createSlice';
import { doNothing, type OpenRecord } from '../shapes';

export type VariantPopupRequest = {
  isVisible: boolean;
  type?: 'cart' | 'buy';
  data?: OpenRecord;
  isEdit?: boolean;
  onPressButton?: (variant: OpenRecord) => unknown;
};

export type ReserveStockData = { data: OpenRecord; isSoldout: boolean };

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
  listNonTelcoItem: Record<string, OpenRecord>;
  listNonTelcoFilter: Record<string, OpenRecord>;
  categoryFilter: OpenRecord[];
  popupVariant: VariantPopupRequest;
  /** Item id, then attribute type, to the chosen attribute. */
  selectedVariant: Record<string, Record<string, OpenRecord>>;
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
export const setPopUpVariant = slice.set('SET_POPUP_VARIANT', 'popupVariant');
export const setSelectedVariant = slice.merge('SET_SELECTED_VARIANT', 'selectedVariant');
export const clearSelectedVariant = slice.clear('CLEAR_SELECTED_VARIANT', 'selectedVariant');
export const setLoadingReserveStock = slice.set('SET_LODING_RESERVE_STOCK', 'isLoadingReserve');
export const setReserveStockData = slice.on<ReserveStockData>('SET_DATA_RESERVE_STOCK', (state, reserveStockData) => ({
  ...state,
  reserveStockData,
  isLoadingReserve: false,
}));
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
