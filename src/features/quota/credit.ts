import type { RootState } from '@/store/types';
import { isUpToDate } from '@/store/upToDate';

/** As it was read last. Null until then, and after a payment until it has been read again. */
export function knownCredit(state: RootState) {
  const { credits, creditKnownAt, totalQuota } = state.planRemaining;
  const isKnown =
    creditKnownAt === state.paymentChanges.count || (isUpToDate(state, 'quota') && (totalQuota || credits));
  return isKnown ? credits : null;
}
