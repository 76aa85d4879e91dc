import { createSlice } from '../createSlice';

/** `msisdn` is the other party's number. */
export type GiftHistoryEntry = { msisdn: string; note?: string | null };

type GiftingState = {
  historyGift: GiftHistoryEntry[];
  historyRequest: GiftHistoryEntry[];
  providerLogo: string;
  giftLoading: boolean;
};

const initial: GiftingState = { historyGift: [], historyRequest: [], providerLogo: '', giftLoading: false };

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setGiftHistory = slice.set('SET_GIFTING_HISTORY', 'historyGift');
export const setRequestGiftHistory = slice.set('SET_REQUEST_HISTORY', 'historyRequest');
export const setGiftProviderLogo = slice.set('SET_GIFT_PROVIDER_LOGO', 'providerLogo');
export const setGiftLoading = slice.set('SET_GIFT_LOADING', 'giftLoading');
