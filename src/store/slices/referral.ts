import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';

/** Kept as the server sends it. A text comes once for each language: "refee_headline_id", "refee_headline_en". */
export type ReferralContent = Record<string, string | undefined>;

/** `plan_price` is what is left to pay. */
export type ReferralRedeemResult = { plan_name?: string; plan_price?: string | number | null };
export type ReferralBonusInfo = ReferralRedeemResult & { title?: string; price?: string | number | null };

export type ReferralHistoryEntry = Record<'userName' | 'redeemDate' | 'bonusLabel' | 'profilePicture', string> & {
  bonus: string | number;
};

type ReferralState = {
  code: string;
  /** The last one that the server has accepted. */
  acceptedCode: string;
  /** The code of the bonus that the user was promised. The phone remembers it until the account has paid. */
  claimedCode: string;
  benefitType: string;
  bonusInfo: ReferralBonusInfo | null;
  cmsContent: ReferralContent | null;
  referralPopup: boolean;
  referralLoading: boolean;
  totalUsed: number | string;
  totalBonus: string;
  lastPage: number;
  startPeriod: string;
  endPeriod: string;
  historyList: ReferralHistoryEntry[];
  bonusName: Bilingual | null;
};

const initial: ReferralState = {
  code: '',
  acceptedCode: '',
  claimedCode: '',
  benefitType: '',
  bonusInfo: null,
  cmsContent: null,
  referralPopup: false,
  referralLoading: false,
  totalUsed: 0,
  totalBonus: '0 GB',
  lastPage: 1,
  startPeriod: '',
  endPeriod: '',
  historyList: [],
  bonusName: null,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setReferral = slice.mergeAll('SET_REFERRAL');
export const setReferralCode = slice.set('SET_REFERRAL_CODE', 'code');
export const clearReferralCode = slice.clear(
  'CLEAR_REFERRAL_CODE',
  'code',
  'claimedCode',
  'bonusInfo',
  'referralPopup',
);
/** Leaves alone what has come with another invitation meanwhile. */
export const dropReferralCode = slice.on<string>('DROP_REFERRAL_CODE', (state, code) => ({
  ...state,
  ...(state.code === code && { code: '', bonusInfo: null, referralPopup: false }),
  ...(state.claimedCode === code && { claimedCode: '' }),
}));
export const setReferralContent = slice.set('SET_REFERRAL_CONTENT', 'cmsContent');
export const setReferralBonusInfo = slice.set('SET_REFERRAL_BONUS_INFO', 'bonusInfo');
export const setReferralPopup = slice.set('SET_REFERRAL_POPUP', 'referralPopup');
export const setBenefitType = slice.set('SET_BENEFIT_TYPE', 'benefitType');
export const setReferralLoading = slice.set('SET_REFERRAL_HISTORY_LOADING', 'referralLoading');
export const setReferralHistory = slice.copy(
  'SET_REFERRAL_HISTORY',
  'historyList',
  'totalBonus',
  'totalUsed',
  'startPeriod',
  'endPeriod',
);
export const setReferralLastPage = slice.set('SET_REFERRAL_HISTORY_LAST_PAGE', 'lastPage');
