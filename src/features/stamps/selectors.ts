import type { RootState } from '@/store/types';

export const selectCoins = ({ loyalty }: RootState) => Number(loyalty.profile?.kcoin) || 0;
