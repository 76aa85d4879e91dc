/*
 * Collects what the loyalty and reward screens show: the user's profile and tiers, the Kcoin
 * history, and rewards, vouchers and brands as lists or single selections. Each list has its own
 * action, so a screen fills and clears its part without touching the others. Rewards by category
 * are the exception to plain replacement: they are appended, which makes the clear before a new
 * category part of the contract. Several fields start as an empty object typed as Partial, so
 * readers must expect their members to be missing.
 */
import { createSlice } from '../createSlice';
import type {
  RewardBrand,
  RewardBrandDetail,
  RewardBrandPage,
  RewardCategoryGroup,
  RewardItem,
  RewardVoucherPage,
} from '../rewardRecords';
import type { Bilingual } from '../shapes';

export type LoyaltyBenefit = { title: string; image: string; type: string };

/** Colours and pictures are absent for a level that the level table lacks. */
export type LoyaltyProfile = {
  /**
   * Either language may be missing, so a reader needs a fallback for both.
   */
  title: Partial<Bilingual>;
  /** NaN when the server names none. */
  level: number;
  exp?: number;
  kcoin?: number;
  kStamp?: number;
  maxPoin?: number;
  maxLevel?: number;
  startCoin?: number;
  endCoin?: number;
  levelUpCoin?: number;
  /** "DD/MM/YYYY" */
  expiredPoin?: string;
  bgImage?: string;
  imageCoin?: string;
  imageLevel?: string;
  imagePerkora?: string;
  bgImageLevelUp?: string;
  bgImgDashboard?: string;
  imageExtraKuota: string;
  backgroundColor?: string;
  bgColorProfile?: string;
  progressBarColor?: string;
  /** By type. */
  benefit: Record<string, LoyaltyBenefit | undefined>;
};

export type TierBenefit = LoyaltyBenefit & { description?: string; desc?: string };

export type LoyaltyTier = {
  title: Partial<Bilingual>;
  level: number;
  desc?: string;
  startCoin?: number;
  endCoin?: number;
  currentTier?: boolean;
  kcoinNextLevel?: number;
  imageFullcolor?: string;
  imageGreyscale?: string;
  backgroundColor?: string;
  progressBarColor?: string;
  benefit: TierBenefit[];
};

export type KcoinHistoryEntry = { activity: Bilingual; type: string; points: number; date: Bilingual; image: string };

export type KcoinHistory = {
  /** Months as "MM-YYYY", in the server's order. */
  key: string[];
  /**
   * A record by itself is no promise of month order; `key` is what carries it.
   */
  data: Record<string, KcoinHistoryEntry[]>;
  total: number;
  lastPage?: number;
};

type LoyaltyState = {
  reward: RewardCategoryGroup[];
  listTier: LoyaltyTier[];
  /**
   * Starts at 1 and is separate from the lastPage inside history. Clearing a reward list does not
   * name this field, so it keeps its value until setLastPageReward.
   */
  lastPage: number;
  relatedReward: RewardItem[];
  rewardByCategory: RewardItem[];
  selectedBrandList: RewardBrand[];
  allBrandList: Partial<RewardBrandPage>;
  /** No screen fills or reads these two. */
  rewardCategories: unknown[];
  highlightMission: unknown;
  profile: LoyaltyProfile | null;
  selectedReward: RewardItem | null;
  /**
   * Kept apart from selectedReward, so choosing one does not overwrite the other.
   */
  selectedRewardLBO: RewardItem | null;
  history: Partial<KcoinHistory>;
  /**
   * Left out of initial, so it is undefined until setRewardDetail has stored a reward.
   */
  voucher?: RewardItem;
  allVoucherList: Partial<RewardVoucherPage>;
  detailBrand: Partial<RewardBrandDetail>;
  relatedBrand: RewardBrand[];
};

const initial: LoyaltyState = {
  reward: [],
  listTier: [],
  lastPage: 1,
  relatedReward: [],
  rewardByCategory: [],
  selectedBrandList: [],
  allBrandList: {},
  rewardCategories: [],
  highlightMission: {},
  profile: null,
  selectedReward: null,
  selectedRewardLBO: null,
  history: {},
  allVoucherList: {},
  detailBrand: {},
  relatedBrand: [],
};

/**
 * Logout keeps the state, while all of it is marked as personal; read both options together before
 * changing either.
 */
const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setLoyaltyProfile = slice.set('SET_LOYALTY_PROFILE', 'profile');
export const setListTier = slice.set('SET_LIST_TIER', 'listTier');
/**
 * The very same creator under a second name: calling it replaces the real tiers in listTier.
 */
export const setListTierDummy = setListTier;
/**
 * One action covers the three fields, so no reader sees the profile gone while its tiers or
 * rewards are still there.
 */
export const clearGuestLoyalty = slice.clear('CLEAR_GUEST_LOYALTY', 'profile', 'listTier', 'reward');
export const setHighlightMissionList = slice.set('SET_HIGHLIGHT_MISSION_LIST', 'highlightMission');
export const setHistoryKcoin = slice.set('SET_HISTORY_KCOIN', 'history');
export const clearKcoinHistory = slice.clear('CLEAR_KCOIN_HISTORY', 'history');

export const setRewardList = slice.set('SET_REWARD_LIST', 'reward');
export const removeAllReward = slice.clear('CLEAR_ALL_REWARD', 'reward');
/**
 * Despite its name it fills voucher; selectedReward has a setter of its own.
 */
export const setRewardDetail = slice.set('SET_REWARD_DETAIL', 'voucher');
export const setListRewardCategories = slice.set('SET_LIST_REWARD_CATEGORIES', 'rewardCategories');
export const setSelectedReward = slice.set('SET_SELECTED_REWARD', 'selectedReward');
export const setSelectedRewardLBO = slice.set('SET_SELECTED_REWARD_LBO', 'selectedRewardLBO');
/**
 * Pages build up here. Without removeListRewardByCategory first, the rewards of a new category
 * would follow those of the one before.
 */
export const setRewardByCategory = slice.append('SET_REWARD_BY_CATEGORY', 'rewardByCategory');
export const removeListRewardByCategory = slice.clear('CLEAR_REWARD_BY_CATEGORY', 'rewardByCategory');
export const setLastPageReward = slice.set('SET_LAST_PAGE_REWARD', 'lastPage');
export const setRelatedReward = slice.set('SET_LIST_RELATED_REWARD', 'relatedReward');
export const clearRelatedReward = slice.clear('CLEAR_LIST_RELATED_REWARD', 'relatedReward');
export const setAllVoucherList = slice.set('SET_ALL_VOUCHER_LIST', 'allVoucherList');
export const clearAllVoucherList = slice.clear('CLEAR_ALL_VOUCHER_LIST', 'allVoucherList');

export const setSelectedBrandList = slice.set('SET_SELECTED_BRAND_LIST', 'selectedBrandList');
export const setAllBrandList = slice.set('SET_ALL_BRAND_LIST', 'allBrandList');
export const clearAllBrandList = slice.clear('CLEAR_ALL_BRAND_LIST', 'allBrandList');
export const setDetailBrand = slice.set('SET_DETAIL_BRAND', 'detailBrand');
export const setRelatedBrand = slice.set('SET_RELATED_BRAND', 'relatedBrand');
