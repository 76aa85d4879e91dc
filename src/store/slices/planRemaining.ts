import { createSlice } from '../createSlice';

export type QuotaKind = 'data' | 'voice' | 'addon';

export type QuotaTotal = {
  type: QuotaKind;
  /** Gigabytes, or the voice unit. */
  total: number;
  /** A decimal text for data and add-ons, a number for voice. */
  remaining: string | number;
  remainingUnit: string;
  remainingByte?: number;
  isUnlimited: boolean;
  isAutorenewal?: boolean;
};

export type QuotaItem = {
  type: QuotaKind;
  id: string;
  title: string;
  total: number;
  unit: string;
  remaining: string;
  remainingUnit: string;
  remainingByte?: number | string;
  expiredAt: string;
  isUnlimited: boolean;
  isAutorenewal?: boolean;
  capabilityFaqAlias?: string;
  /** Add-ons alone. */
  image?: string;
  addonCategory?: string;
  /** Data packages alone. */
  isOverCapability?: boolean;
  capabilityLimit?: string;
  capabilityLimitUnit?: string;
  capabilityDesc?: string;
};

export type PlanRemaining = {
  credits: number;
  listItem: string[];
  totalQuota: Record<QuotaKind, QuotaTotal>;
  detailQuota: Record<QuotaKind, QuotaItem[]>;
};

type PlanRemainingState = {
  credits: number;
  /** Where the credit was last told without the quota: how many payments were known of by then. */
  creditKnownAt: number | null;
  listItem: string[];
  totalQuota: Record<QuotaKind, QuotaTotal> | null;
  detailQuota: Record<QuotaKind, QuotaItem[]> | null;
  totalAllowedItem: number;
};

const initial: PlanRemainingState = {
  credits: 0,
  creditKnownAt: null,
  listItem: [],
  totalQuota: null,
  detailQuota: null,
  totalAllowedItem: 15,
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const clearGuestQuota = slice.reset('CLEAR_GUEST_QUOTA');
export const setPlanRemaining = slice.on<Pick<PlanRemainingState, keyof PlanRemaining>>(
  'PLAN_REMAINING',
  (state, { credits, listItem, totalQuota, detailQuota }) => ({
    ...state,
    ...{ credits, listItem, totalQuota, detailQuota },
    creditKnownAt: null,
  }),
);
export const setCredit = slice.copy('SET_CREDIT', 'credits', 'creditKnownAt');
