import type { RootState } from '@/store/types';
import { isUpToDate } from '@/store/upToDate';

/** The slice's first 0 is nobody's balance. A guest's comes with a date, and a member's may come without one. */
export const hasStampBalance = ({ kstamp, paymentChanges }: RootState) =>
  kstamp.profile.validUntil !== '' || paymentChanges.knownSince.stamps > 0;

export const isStampBalanceKnown = (state: RootState) => hasStampBalance(state) && isUpToDate(state, 'stamps');
