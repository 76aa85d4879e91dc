import { useLoad } from '@/components';
import { useAppSelector } from '@/store/hooks';
import { getKstampProfile } from './actions';

/** The slice's first 0 is nobody's balance, so whoever draws it asks this load first. */
export function useStampBalance(options: { enabled: boolean; reloadOnFocus?: boolean }) {
  const hasContent = useAppSelector(({ kstamp }) => kstamp.profile.validUntil !== '');
  return useLoad(getKstampProfile(), { ...options, hasContent });
}
