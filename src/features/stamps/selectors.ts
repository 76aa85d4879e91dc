import { isUpToDate } from '@/store/paymentChanges';
import type { RootState } from '@/store/types';

/** The slice's first 0 is nobody's balance. */
export const isStampBalanceKnown = (state: RootState) =>
  state.kstamp.profile.validUntil !== '' && isUpToDate(state, 'stamps');
