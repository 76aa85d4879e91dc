import { useUpToDate } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getKstampProfile } from './actions';
import { hasStampBalance } from './selectors';

/** Whoever draws the balance asks this load first. */
export const useStampBalance = (options: { enabled: boolean; changesByItself?: boolean }) =>
  useUpToDate('stamps', getKstampProfile(), { ...options, hasContent: useAppSelector(hasStampBalance) });
