import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

export type QuotaKind = 'data' | 'voice' | 'addon';

type PlanRemainingState = {
  credits: number;
  listItem: string[];
  totalQuota: Record<QuotaKind, OpenRecord> | null;
  detailQuota: Record<QuotaKind, OpenRecord[]> | null;
  totalAllowedItem: number;
};

const initial: PlanRemainingState = {
  credits: 0,
  listItem: [],
  totalQuota: null,
  detailQuota: null,
  totalAllowedItem: 15,
};

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setPlanRemaining = slice.copy('PLAN_REMAINING', 'credits', 'listItem', 'totalQuota', 'detailQuota');
