import type { RootState } from '@/store/types';

/** The slice's first 0 is nobody's balance. */
export const isStampBalanceKnown = ({ kstamp }: RootState) => kstamp.profile.validUntil !== '';

/** Nothing until the membership is known. */
export const selectCoins = ({ loyalty }: RootState) => loyalty.profile && (Number(loyalty.profile.kcoin) || 0);
