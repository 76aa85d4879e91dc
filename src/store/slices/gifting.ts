import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type GiftingState = {
  historyGift: OpenRecord[];
  historyRequest: OpenRecord[];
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
