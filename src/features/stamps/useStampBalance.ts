import { useLoad } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getKstampProfile } from './actions';
import { isStampBalanceKnown } from './selectors';

/** Whoever draws the balance asks this load first. */
export function useStampBalance(options: { enabled: boolean; reloadOnFocus?: boolean }) {
  const hasContent = useAppSelector(isStampBalanceKnown);
  return useLoad(getKstampProfile(), { ...options, hasContent });
}
