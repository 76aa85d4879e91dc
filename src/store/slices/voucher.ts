import { createSlice } from '../createSlice';
import type { LoadState } from '../shapes';

type InBothLanguages<Stem extends string> = { [Field in `${Stem}_${'id' | 'en'}`]?: string };

/** Kept as the server sends it. `category_id` is the Indonesian text, like the other fields that end so. */
export type RewardVoucher = InBothLanguages<'name' | 'category' | 'desc' | 'how_to' | 'placeholder'> & {
  package_id: string | number;
  /** The coupon code. */
  voucher: string;
  type?: string;
  image?: string;
  price?: string | number;
  expired_at?: string | null;
  redeem_at?: string | null;
  is_redeem?: boolean;
  is_pending_redeem?: boolean;
  is_adsora?: boolean;
  is_sme?: boolean;
};

export type PaymentVoucher = {
  id?: string | number;
  voucher_code?: string;
  title?: string;
  category?: string;
  image?: string;
  image_v2?: string;
  expired_date?: string;
  desc_id?: string;
  desc_en?: string;
  tnc_id?: string;
  tnc_en?: string;
  redeem_points?: number;
  /** "2" is a percentage of the items, anything else rupiah. */
  discount_value_type?: string | null;
  discount_value?: string | number | null;
  /** It has run out for this order. */
  isEmpty?: boolean;
};

export type VoucherPaging = { current_page?: number; last_page?: number; total?: number };
export type VoucherListState<Voucher> = LoadState<Voucher[]> & VoucherPaging;
export type VoucherSearch = LoadState<PaymentVoucher | null>;

const emptyList: VoucherListState<never> = { isLoading: false, isError: false, data: [] };
const emptySearch: VoucherSearch = { isLoading: false, isError: false, data: null };

export type VoucherState = {
  list: RewardVoucher[];
  selected: RewardVoucher | null;
  unusedRewardVoucherState: VoucherListState<RewardVoucher>;
  usedRewardVoucherState: VoucherListState<RewardVoucher>;
  badgeVoucher: number | null;
  voucherPayment: VoucherListState<PaymentVoucher>;
  voucherPaymentSearch: VoucherSearch;
  selectedVoucherPayment: PaymentVoucher | null;
  selectedVoucherPaymentDraft: PaymentVoucher | null;
  voucherProfileSearch: VoucherSearch;
  selectedVoucherProfile: PaymentVoucher | null;
  redeemVoucherProfileInProgress: boolean;
};

const initial: VoucherState = {
  list: [],
  selected: null,
  unusedRewardVoucherState: emptyList,
  usedRewardVoucherState: emptyList,
  badgeVoucher: null,
  voucherPayment: emptyList,
  voucherPaymentSearch: emptySearch,
  selectedVoucherPayment: null,
  selectedVoucherPaymentDraft: null,
  voucherProfileSearch: emptySearch,
  selectedVoucherProfile: null,
  redeemVoucherProfileInProgress: false,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setVoucher = slice.set('SET_VOUCER', 'list');
export const setSelectedVoucher = slice.set('SET_SELECTED_VOUCHER', 'selected');
export const clearSelectedVoucher = slice.clear('CLEAR_SELECTED_VOUCHER', 'selected');
export const setUnusedRewardVoucherState = slice.merge('SET_UNUSED_REWARD_VOUCHER_STATE', 'unusedRewardVoucherState');
export const setUsedRewardVoucherState = slice.merge('SET_USED_REWARD_VOUCHER_STATE', 'usedRewardVoucherState');
export const clearRewardVoucherState = slice.clear(
  'CLEAR_REWARD_VOUCHER',
  'unusedRewardVoucherState',
  'usedRewardVoucherState',
);
export const setBadgeVoucher = slice.set('SET_BADGE_VOUCHER', 'badgeVoucher');
export const clearBadgeVoucher = slice.clear('CLEAR_BADGE_VOUCHER', 'badgeVoucher');

export const setVoucherPayment = slice.merge('SET_VOUCHER_PAYMENT', 'voucherPayment');
export const clearVoucherPayment = slice.clear('CLEAR_VOUCHER_PAYMENT', 'voucherPayment');
export const setVoucherPaymentSearch = slice.merge('SET_VOUCHER_PAYMENT_SEARCH', 'voucherPaymentSearch');
export const clearVoucherPaymentSearch = slice.clear('CLEAR_VOUCHER_PAYMENT_SEARCH', 'voucherPaymentSearch');
export const setSelectedVoucherPayment = slice.set('SET_SELECTED_VOUCHER_PAYMENT', 'selectedVoucherPayment');
export const clearSelectedVoucherPayment = slice.clear('CLEAR_SELECTED_VOUCHER_PAYMENT', 'selectedVoucherPayment');
export const setSelectedVoucherPaymentDraft = slice.set(
  'SET_SELECTED_VOUCHER_PAYMENT_DRAFT',
  'selectedVoucherPaymentDraft',
);

export const setVoucherProfileSearch = slice.merge('SET_VOUCHER_PROFILE_SEARCH', 'voucherProfileSearch');
export const clearVoucherProfileSearch = slice.clear('CLEAR_VOUCHER_PROFILE_SEARCH', 'voucherProfileSearch');
export const setSelectedVoucherProfile = slice.set('SET_SELECTED_VOUCHER_PROFILE', 'selectedVoucherProfile');
export const clearSelectedVoucherProfile = slice.clear('CLEAR_SELECTED_VOUCHER_PROFILE', 'selectedVoucherProfile');
export const setVoucherProfileRedeemLoading = slice.set(
  'SET_VOUCHER_PROFILE_REDEEM_LOADING',
  'redeemVoucherProfileInProgress',
);
