import { createSlice } from '../createSlice';

export type LogisticOption = {
  url?: string;
  desc?: string;
  icon?: string;
  /** Always 0: prices come from an address's price list. */
  price: number;
  title: string;
  value: string;
  group?: string;
  priceFlat?: number;
  priceDiscount?: number;
  additionalInformation?: string;
  /** "Senin-Jumat:08.00-17.00|Sabtu:08.00-12.00" */
  openingHours?: string;
};

export type LogisticCatalogue = Record<string, LogisticOption>;

/** A text as `price` is the instant courier's "NA" (not served) or "OF" (off at this hour). */
export type LogisticPriceEntry = { price: number | string; duration?: number | string };

export type LogisticPriceList = Record<string, LogisticPriceEntry>;

export type LogisticPaymentCondition = Record<string, string>;

type LogisticState = { data: LogisticCatalogue };

const initial: LogisticState = { data: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setLogisticList = slice.set('SET_LOGISTIC_LIST', 'data');
