import { isUpToDate } from '@/store/paymentChanges';
import type { RootState } from '@/store/types';

/** Null until the line has been loaded, and after a payment until it has been loaded again. */
export function knownCredit(state: RootState) {
  const { credits, totalQuota } = state.planRemaining;
  return isUpToDate(state, 'quota') && (totalQuota || credits) ? credits : null;
}
