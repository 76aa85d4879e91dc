import type { RootState } from '@/store/types';

/** The slice's first 0 is nobody's balance. */
export const isStampBalanceKnown = ({ kstamp }: RootState) => kstamp.profile.validUntil !== '';

export const selectCoins = ({ loyalty }: RootState) => Number(loyalty.profile?.kcoin) || 0;
