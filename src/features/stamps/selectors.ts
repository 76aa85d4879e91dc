import type { RootState } from '@/store/types';
import { isUpToDate } from '@/store/upToDate';

/** The slice's first 0 is nobody's balance. */
export const hasStampBalance = (state: RootState) => state.kstamp.profile.validUntil !== '';

export const isStampBalanceKnown = (state: RootState) => hasStampBalance(state) && isUpToDate(state, 'stamps');
