import type { RootState } from '@/store/types';

/** Null until the line has been loaded: the slice's first 0 is nobody's balance. */
export const knownCredit = ({ planRemaining: { credits, totalQuota } }: RootState) =>
  totalQuota || credits ? credits : null;
