import { useUpToDate } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getKstampProfile } from './actions';
import { hasStampBalance } from './selectors';

/** Whoever draws the balance asks this load first. */
export const useStampBalance = (enabled: boolean) =>
  useUpToDate('stamps', getKstampProfile(), {
    enabled,
    changesByItself: true,
    hasContent: useAppSelector(hasStampBalance),
  });
